/*
 * Combines a picture with a caption and makes the picture, the whole, or both pressable. It first
 * settles the picture, where `src` goes before an icon, then lays picture and text out in one
 * `Box` whose direction stands for the icon's position. The last step chooses what surrounds that
 * box: a `Touchable` if there is an `onClick`, a plain `View` if there are only wrapper
 * properties, otherwise nothing.
 */
import { View, type ViewStyle } from 'react-native';
import { own } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import { margins } from '@/design-system/theme/spacing';
import type {
  IconName,
  IconPosition,
  MarginKey,
  PaddingKey,
  Size,
  TextAlign,
  TextColour,
  TextVariant,
  Weight,
} from '@/design-system/theme/vocabulary';
import { Box, type BoxProps } from './Box';
import { Card } from './Card';
import { Icon } from './Icon';
import { Image } from './Image';
import { Text } from './Text';
import { Touchable, type TouchableProps } from './Touchable';

export interface IconWithTextProps {
  icon?: IconName;
  /** The address of an icon. */
  iconSrc?: string;
  iconSize?: Size;
  /** The address of a picture: wins over both icons. */
  src?: string;
  imageWidth?: number;
  /**
   * Used for `src` only, and 100 when left out.
   */
  imageHeight?: number;
  alt?: string;
  /**
   * Left out, it works differently for the two kinds: an `Icon` looks for its light variant, while
   * an `Image` keeps the same picture.
   */
  iconSameForLight?: boolean;
  addIconBackground?: boolean;
  isPadding?: boolean;
  /**
   * Takes presses on the picture alone, be it an icon or an `src` image; `onClick` covers the
   * caption too.
   */
  onIconClick?: (event?: unknown) => void;
  /**
   * Only undefined and null leave out the caption, so the number 0 is drawn.
   */
  text?: string | number;
  textVariant?: TextVariant;
  textWeight?: Weight;
  textColor?: TextColour;
  textAlign?: TextAlign;
  iconPosition?: IconPosition;
  /**
   * Becomes the gap of the box, so it takes no room when the picture or the text is absent.
   */
  spacingBetween?: MarginKey;
  justifyContent?: ViewStyle['justifyContent'];
  alignItems?: ViewStyle['alignItems'];
  pl?: PaddingKey;
  pt?: PaddingKey;
  pb?: PaddingKey;
  containerWidth?: BoxProps['width'];
  onClick?: TouchableProps['onClick'];
  /**
   * All of these reach the `Touchable` when `onClick` is set; without it only five of them are
   * used.
   */
  wrapperProps?: Omit<TouchableProps, 'children' | 'onClick'>;
}

/**
 * The keys say where the icon stands, not the text. The icon is the first child, so `bottom` needs
 * `column-reverse` to bring it below the caption.
 */
const directions = { left: 'row', right: 'row-reverse', top: 'column', bottom: 'column-reverse' } as const;

/** An icon or a picture with a caption on any of its sides. */
export const IconWithText = widget<IconWithTextProps>(
  'IconWithText',
  {},
  ({ icon, iconSrc, src, text, spacingBetween = '0b', justifyContent = 'flex-start', ...props }) => {
    const { textColor = 'white', textAlign = 'center', iconSameForLight, onIconClick, isPadding } = props;
    const picture = src ? (
      <Image
        src={src}
        width={props.imageWidth}
        height={props.imageHeight ?? 100}
        alt={props.alt}
        sameForLight={iconSameForLight}
        isPadding={isPadding}
        onClick={onIconClick}
      />
    ) : (
      (icon || iconSrc) && (
        <Icon
          name={icon}
          src={iconSrc}
          size={props.iconSize}
          sameForLight={iconSameForLight}
          isPadding={isPadding}
          onClick={onIconClick}
        />
      )
    );
    // A missing or unknown position gives a column with the picture on top. The caption may
    // shrink, so a long one gives way beside the icon.
    const content = (
      <Box
        width={props.containerWidth}
        flexDirection={own(directions, props.iconPosition) ?? 'column'}
        justifyContent={justifyContent}
        alignItems={props.alignItems}
        pl={props.pl}
        pt={props.pt}
        pb={props.pb}
        style={{ gap: margins[spacingBetween] }}
      >
        {!!picture && (
          <Box flexDirection="row" alignItems="center" justifyContent="center">
            {props.addIconBackground ? (
              <Card p="xsm" radius="xxl" color="brand_05_07">
                {picture}
              </Card>
            ) : (
              picture
            )}
          </Box>
        )}
        {text !== undefined && text !== null && (
          <Text
            color={textColor}
            variant={props.textVariant}
            weight={props.textWeight}
            textAlign={textAlign}
            flexShrink={1}
            accessibilityLabel={props.accessibilityLabel}
          >
            {text}
          </Text>
        )}
      </Box>
    );
    // `onClick` comes after the spread, so it holds even if the wrapper properties carry a handler
    // of their own at run time.
    const { wrapperProps, onClick } = props;
    if (onClick)
      return (
        <Touchable {...wrapperProps} onClick={onClick}>
          {content}
        </Touchable>
      );
    if (!wrapperProps) return content;
    // Picked by name, because the wrapper properties are typed for a `Touchable` and some, such as
    // `isPadding`, mean nothing to a `View`.
    const { style, testID, accessibilityLabel, role, onLayout } = wrapperProps;
    return <View {...{ style, testID, accessibilityLabel, role, onLayout }}>{content}</View>;
  },
);
