/*
 * Lays up to six icon tiles in a wrapping row above a title and a subtitle, with a picture behind
 * them at the right edge. Its children are plain records, not React elements, so they are checked
 * before use, cut to the limit and then turned into tiles. The cut list also decides what acts as
 * the button: the whole card, or the title when an icon has its own press handler.
 */
import { View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Image, type ImageProps } from '@/design-system/basics/Image';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { styleValue } from '@/design-system/theme/layoutStyle';
import { type Margins, margins } from '@/design-system/theme/spacing';
import type { CardColour, IconName, MarginKey, ResizeMode } from '@/design-system/theme/vocabulary';

export interface ExploreIcon {
  src: string;
  /**
   * A handler on one shown icon is enough to move the button role from the card to the title.
   */
  onClick?: () => unknown;
}

export interface ExploreAssetCardProps extends Margins, Pick<CardProps, 'height' | 'onClick'> {
  title?: string;
  /**
   * Spread last on the title, so it can replace both the look and the press handler.
   */
  titleProps?: TextRecord;
  subTitle?: string;
  subTitleProps?: TextRecord;
  icon?: IconName;
  backgroundColor?: CardColour;
  /** Stands along the right edge. */
  backgroundImage?: string;
  backgroundImageResizeMode?: ResizeMode;
  backgroundImageProps?: Partial<ImageProps>;
  /**
   * Width of the icon row and the title, not of the whole card, whose padding comes on top.
   */
  cardWidth?: number | `${number}px`;
  /**
   * Side of a square tile; the picture in it stays 50 wide.
   */
  iconWidth?: number | `${number}px`;
  iconsSpace?: MarginKey;
}

const FEWEST = 4;
/**
 * Further children are dropped: of nine icons the first six are drawn.
 */
const MOST = 6;

/** A card that opens one kind of assets and shows a few of them. Its children are `ExploreIcon`s. */
export const ExploreAssetCard = widget<ExploreAssetCardProps>(
  'ExploreAssetCard',
  {
    // The array test comes first, since reading `length` of a missing value would throw.
    isUsable: ({ children }) => Array.isArray(children) && children.length >= FEWEST,
    missingMessage: 'Error in ExploreAssetCard',
    fetched: { children: 'object' },
  },
  ({ children, title, subTitle, icon, backgroundColor = 'white_light_blue', height, ...props }) => {
    // The default stands in for `undefined` only; an empty string leaves the picture out.
    const { backgroundImage = `${calculatedENV('ASSET_URL')}/assets/explore_asset_card_bg.png` } = props;
    const { cardWidth = 230, iconWidth = 64, iconsSpace = '4b', m, mx, my, mt, mr, mb, ml } = props;
    // Cut before the search for press handlers, so a handler on a seventh icon does not count.
    const icons = (children as unknown as readonly ExploreIcon[]).slice(0, MOST);
    const width = styleValue(cardWidth);
    // a button must not contain others: if the icons can be pressed, the title is the button instead of the card
    const isButton = !icons.some((icon) => icon.onClick);
    // The picture is positioned absolutely, so it takes no room from the content.
    return (
      <Card
        {...{ m, mx, my, mt, mr, mb, ml, height }}
        color={backgroundColor}
        radius="xl"
        isOverflowHidden
        role={props.onClick && isButton ? 'button' : undefined}
        onClick={props.onClick}
        testId={props.testId}
      >
        {!!backgroundImage && (
          <View style={{ position: 'absolute', top: 0, right: 0, bottom: 0 }}>
            <Image
              src={backgroundImage}
              height="100%"
              resizeMode={props.backgroundImageResizeMode ?? 'stretch'}
              sameForLight={false}
              {...props.backgroundImageProps}
            />
          </View>
        )}
        <Card px="lg" py="xl">
          <View style={{ flexDirection: 'row', flexWrap: 'wrap', width, gap: margins[iconsSpace] }}>
            {icons.map(({ src, onClick }, i) => (
              <Card
                // biome-ignore lint/suspicious/noArrayIndexKey: the same icon may come twice
                key={i}
                color="white_white"
                borderColor="grey_grey"
                width={styleValue(iconWidth)}
                aspectRatio={1}
                alignItems="center"
                justifyContent="center"
                onClick={onClick}
              >
                <Image src={src} width={50} resizeMode="cover" />
              </Card>
            ))}
          </View>
          {!!title && (
            <View style={{ width }}>
              <Text
                variant="header3"
                weight={800}
                color="black01"
                mt="6b"
                mb="3b"
                onClick={isButton ? undefined : props.onClick}
                {...props.titleProps}
              >
                {title}
              </Text>
            </View>
          )}
          <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}>
            {!!subTitle && (
              <Text variant="value3" weight={700} color="black02" flexShrink={1} {...props.subTitleProps}>
                {subTitle}
              </Text>
            )}
            {icon && <Icon name={icon} sameForLight />}
          </View>
        </Card>
      </Card>
    );
  },
);
