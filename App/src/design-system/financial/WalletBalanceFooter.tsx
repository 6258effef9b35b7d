/*
 * Draws two lines of text that take up the free width, and beside them one control that leads on.
 * A gradient hangs above the bar as its shadow, outside the flow of the row, so it takes no room
 * from the texts. The control is a pill or a button, and is drawn if there is a label or an icon
 * for it. Both kinds share one handler and one accessibility label, while variant and size come
 * from separate props.
 */
import { View } from 'react-native';
import { Button, type ButtonProps } from '@/design-system/basics/Button';
import { Gradient } from '@/design-system/basics/Gradient';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type {
  ButtonSize,
  ButtonVariant,
  IconName,
  PillSize,
  PillVariant,
  Size,
  TextColour,
  TextVariant,
} from '@/design-system/theme/vocabulary';

export interface WalletBalanceFooterProps {
  /**
   * Stays on one line and is cut if it is too long. No prop is required here: a missing title or
   * subtitle is drawn as an empty text.
   */
  title?: string;
  titleVariant?: TextVariant;
  titleColor?: TextColour;
  /**
   * Read out in place of `title`.
   */
  walletBalanceAccessLabel?: string;
  subTitle?: string;
  subTitleVariant?: TextVariant;
  subTitleColor?: TextColour;
  /**
   * Read out in place of `subTitle`.
   */
  walletAccessLabel?: string;
  ctaLabel?: string;
  /**
   * Enough by itself to bring up the control, even without `ctaLabel`.
   */
  iconName?: IconName;
  iconSize?: Size;
  /**
   * Goes to the pill or the button, not to the footer as a whole. It matters most for a control
   * that has an icon and no label.
   */
  walletBalanceFooterAccessLabel?: string;
  /** A button in place of a pill. */
  isHaveButton?: boolean;
  /**
   * `pillsVariant` and `pillsSize` have no effect with `isHaveButton`, just as `buttonVariant` and
   * `buttonSize` have none without it.
   */
  pillsVariant?: PillVariant;
  pillsSize?: PillSize;
  buttonVariant?: ButtonVariant;
  buttonSize?: ButtonSize;
  /**
   * Reaches the button alone, where it falls back to "right"; the pill is not told of it.
   */
  iconPosition?: ButtonProps['iconPosition'];
  onClick?: (value?: unknown) => unknown;
}

/** Height of the shadow on the page above the footer, in pixels. The padding of the footer lies between the two. */
const SHADOW = 48;

/** A bar at the foot of a page: a balance at the left, a button at the right. */
export const WalletBalanceFooter = widget<WalletBalanceFooterProps>(
  'WalletBalanceFooter',
  {},
  ({ title, subTitle, ctaLabel, iconName, iconSize, onClick, ...props }) => {
    // The shadow is black at half strength on the dark theme and at a twentieth on others. It lets
    // presses through to the page beneath it, and reaches a tenth of the width past either side.
    const { theme } = useTheme();
    // Spread into whichever control is drawn, so the two cannot differ in what a press does or
    // what is read out.
    const action = { accessibilityLabel: props.walletBalanceFooterAccessLabel, onClick };
    return (
      <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 }}>
        <View
          style={{
            position: 'absolute',
            top: -SHADOW - space(4),
            left: '-10%',
            right: '-10%',
            height: SHADOW,
            zIndex: 1,
            pointerEvents: 'none',
          }}
        >
          <Gradient
            colours={['transparent', theme === 'dark' ? 'rgba(0, 0, 0, 0.5)' : 'rgba(0, 0, 0, 0.05)']}
          />
        </View>
        <View style={{ flex: 1, minWidth: 0 }}>
          <Text
            variant={props.titleVariant}
            color={props.titleColor}
            weight={800}
            numberOfLines={1}
            accessibilityLabel={props.walletBalanceAccessLabel}
          >
            {title ?? ''}
          </Text>
          <Text
            variant={props.subTitleVariant}
            color={props.subTitleColor}
            weight={700}
            numberOfLines={1}
            accessibilityLabel={props.walletAccessLabel}
          >
            {subTitle ?? ''}
          </Text>
        </View>
        {(ctaLabel || iconName) &&
          (props.isHaveButton ? (
            <Button
              {...action}
              title={ctaLabel}
              icon={iconName}
              iconSize={iconSize}
              iconPosition={props.iconPosition ?? 'right'}
              variant={props.buttonVariant}
              size={props.buttonSize}
            />
          ) : (
            <Pills
              {...action}
              label={ctaLabel}
              icon={iconName}
              iconSize={iconSize}
              variant={props.pillsVariant}
              size={props.pillsSize}
            />
          ))}
      </View>
    );
  },
);
