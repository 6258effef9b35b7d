/*
 * Draws a text and an icon in a row that acts as one button. A press hands the text to
 * `copyAndTell` with a message to show at the bottom. The same `text` value feeds the label, the
 * copy and the display, so the whole text is copied even where the shown one is cut to a single
 * line.
 */
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { PressableView } from '@/design-system/frame/PressableView';
import { widget } from '@/design-system/frame/widget';
import { copyAndTell } from '@/design-system/sheets/copyAndTell';
import { space } from '@/design-system/theme/spacing';
import type {
  CardColour,
  EllipsizeMode,
  IconName,
  Size,
  TextAlign,
  TextColour,
  TextVariant,
} from '@/design-system/theme/vocabulary';

export interface CopyCardProps {
  /**
   * Missing text becomes an empty string; a number is passed to `copyAndTell` as a number.
   */
  text?: string | number;
  textVariant?: TextVariant;
  textColor?: TextColour;
  textAlign?: TextAlign;
  /** True keeps the text on one line, cut as `ellipsizeMode` says. */
  textWrap?: boolean;
  /**
   * Falls back to `clip`, and matters only with `textWrap`, as the text otherwise has no line
   * limit.
   */
  ellipsizeMode?: EllipsizeMode;
  /** The icon; an empty text means none. */
  icon?: IconName | '';
  /**
   * Has no effect when `icon` is empty.
   */
  iconSize?: Size;
  backgroundColor?: CardColour;
  width?: `${number}%` | number;
}

/** A text that is copied when the user presses it. */
export const CopyCard = widget<CopyCardProps>(
  'CopyCard',
  { fetched: { text: 'text' } },
  ({ text = '', textVariant = 'label2', icon = 'copy_white', width = '100%', ...props }) => (
    <PressableView
      role="button"
      accessibilityLabel={`Copy ${text}`}
      applyScalingFeedback={false}
      onClick={() =>
        copyAndTell(text, { type: 'action', position: 'bottom', props: { title: 'Copied in Clipboard' } })
      }
    >
      <Card
        color={props.backgroundColor}
        width={width}
        p="3b"
        gap={space(2)}
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
      >
        <Text
          variant={textVariant}
          weight={700}
          color={props.textColor}
          textAlign={props.textAlign}
          flexShrink={1}
          numberOfLines={props.textWrap ? 1 : undefined}
          ellipsizeMode={props.ellipsizeMode ?? 'clip'}
        >
          {text}
        </Text>
        {icon !== '' && <Icon name={icon} size={props.iconSize ?? 'xxs'} />}
      </Card>
    </PressableView>
  ),
);
