/*
 * Splits a text at its first marked part and draws the pieces as one text, with the marked one
 * nested so that it can have its own look while the whole still wraps together. A small picture
 * can stand before the text and an icon after it.
 */
import type { ViewStyle } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Image } from '@/design-system/basics/Image';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type {
  IconName,
  PaddingKey,
  Size,
  TextAlign,
  TextColour,
  TextVariant,
  Weight,
} from '@/design-system/theme/vocabulary';

export interface FooterCardProps {
  /** The part between "<J>" and "</J>" has the secondary look. */
  text?: string;
  /** The address of a picture. */
  image?: string;
  rightIcon?: IconName;
  rightIconSize?: Size;
  onClick?: (event?: unknown) => unknown;
  textAlign?: TextAlign;
  textColor?: TextColour;
  textWeight?: Weight;
  textVariant?: TextVariant;
  textSecColor?: TextColour;
  /**
   * Falls back to 700, whatever `textWeight` is.
   */
  textSecWeight?: Weight;
  textSecVariant?: TextVariant;
  alignContent?: ViewStyle['justifyContent'];
  px?: PaddingKey;
  py?: PaddingKey;
  /** Makes the strip look like a tab that comes out from under the card above it. */
  defaultBackgroundBox?: boolean;
}

/**
 * Spread after the default props, so its radius replaces `zero`. The negative margin pulls the
 * strip up by 8, and the negative `zIndex` puts that part behind the card above.
 */
const tab = {
  color: 'black01',
  radius: 'md',
  hasTopRadius: false,
  pt: 'sm',
  style: { marginTop: -8, zIndex: -1 },
} as const;

/** A strip of text at the end of a card. A part of the text can be highlighted. */
export const FooterCard = widget<FooterCardProps>('FooterCard', {}, ({ text, onClick, ...props }) => {
  // Without a text the picture and the icon are not drawn either.
  if (!text) return null;
  // "Earn <J>7 %</J> now" gives "Earn ", "7 %" and " now"; `slice(1)` drops the full match.
  // Without a match the whole text lands in `before`. The `s` flag lets a part contain line
  // breaks, and a second marked pair stays in `after` as it is.
  const [before, marked, after] = /^(.*?)<J>(.*?)<\/J>(.*)$/s.exec(text)?.slice(1) ?? [text];
  // The label is set only when the strip can be pressed: the given one, or the text without its
  // marks.
  return (
    <Card
      radius="zero"
      px={props.px ?? 'lg'}
      py={props.py ?? 'xs'}
      {...(props.defaultBackgroundBox && tab)}
      flexDirection="row"
      alignItems="center"
      justifyContent={props.alignContent ?? 'space-between'}
      gap={12}
      onClick={onClick}
      accessibilityLabel={onClick && (props.accessibilityLabel ?? text.replace(/<\/?J>/g, ''))}
      testId={props.testId}
    >
      <Card radius="zero" flexDirection="row" alignItems="center" gap={12} flexShrink={1}>
        {!!props.image && <Image src={props.image} width={24} resizeMode="contain" />}
        <Text
          variant={props.textVariant ?? 'label2'}
          weight={props.textWeight ?? 700}
          color={props.textColor}
          textAlign={props.textAlign}
          flexShrink={1}
        >
          {before}
          {marked && (
            <Text
              variant={props.textSecVariant ?? 'label2'}
              weight={props.textSecWeight ?? 700}
              color={props.textSecColor}
            >
              {marked}
            </Text>
          )}
          {after}
        </Text>
      </Card>
      {!!props.rightIcon && <Icon name={props.rightIcon} size={props.rightIconSize ?? 'xxs'} />}
    </Card>
  );
});
