/*
 * Draws one promotion in four layouts, chosen by the variant. Two flags derived from it, for the
 * tile and for the described banners, steer widths, alignment, text and button. The words come
 * first, followed by a picture from `PrimaryPicture` or `SidePicture`, except on a tile, which has
 * a logo above its title instead. A missing variant gets the plain wide layout, without
 * description and without arrow on the button.
 */
import { View } from 'react-native';
import { own } from '@/core/records';
import { Card } from '@/design-system/basics/Card';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { cardSkeleton } from '@/design-system/basics/cardSkeleton';
import { Image } from '@/design-system/basics/Image';
import { Mascot } from '@/design-system/basics/Mascot';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type {
  BannerVariant,
  CardColour,
  MascotColour,
  MascotExpression,
  TextColour,
  TextVariant,
  Weight,
} from '@/design-system/theme/vocabulary';

export interface BannerProps {
  /**
   * Also the one field that is declared as fetched.
   */
  variant?: BannerVariant;
  title?: string;
  titleColor?: TextColour;
  titleWeight?: Weight;
  /** Only secondary and tertiary banners show it. */
  description?: string;
  descriptionColor?: TextColour;
  descriptionWeight?: Weight;
  /**
   * Brings up the button on all but quaternary banners. Only a primary one adds an arrow to it.
   */
  CTALabel?: string;
  onCTAClick?: (label: string) => unknown;
  /**
   * For the card as a whole; the button has its own handler in `onCTAClick`.
   */
  onClick?: (event?: unknown) => unknown;
  /**
   * Not drawn on a quaternary banner, which uses `coinIcon`.
   */
  image?: string;
  /** The mascot, which a primary banner shows when it has no picture. */
  mascotColor?: MascotColour;
  mascotExpression?: MascotExpression;
  mascotAltText?: string;
  /** Address of a logo above the title of a quaternary banner. */
  coinIcon?: string;
  backgroundImage?: string;
  color?: CardColour;
  /**
   * Fixes the height and removes both the vertical padding and the least height. Zero counts as
   * not set. Without it the banner grows with its content from 132 for a tile or 176 for the
   * others.
   */
  height?: number;
}

/**
 * Least height of a wide banner and height of its skeleton. Sharing the number keeps the page from
 * jumping when a banner of that height replaces its skeleton.
 */
const HEIGHT = 176;
const Skeleton = cardSkeleton(HEIGHT);

/**
 * The record type makes the compiler ask for an entry when a variant is added. At run time a
 * missing variant still falls back to `header4` where this is read.
 */
const titles: Record<BannerVariant, TextVariant> = {
  primary: 'header3',
  secondary: 'header4',
  tertiary: 'header3',
  quaternary: 'value4',
};

/** Promotes something: words and a button at the left, a picture at the right. A quaternary one is a small tile. */
export const Banner = widget<BannerProps>(
  'Banner',
  { fetched: { variant: 'text' }, skeleton: Skeleton },
  (props) => {
    const { variant, title, description, titleColor = 'black01', titleWeight = 800 } = props;
    // A tile is 100 wide and centred, and its words take their natural width rather than 60% of
    // the row.
    const isTile = variant === 'quaternary';
    // On the other variants the description is not drawn but becomes the accessibility label of
    // the title.
    const isDescribed = variant === 'secondary' || variant === 'tertiary';
    return (
      <Card
        color={props.color || 'black03'}
        backgroundImage={props.backgroundImage}
        width={isTile ? 100 : undefined}
        onClick={props.onClick}
      >
        <View
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            justifyContent: isTile ? 'center' : 'space-between',
            paddingHorizontal: space(isTile ? 2 : 4),
            paddingVertical: props.height ? 0 : space(4),
            height: props.height,
            minHeight: props.height ? undefined : isTile ? 132 : HEIGHT,
          }}
        >
          <View
            style={{
              width: isTile ? undefined : '60%',
              alignItems: isTile ? 'center' : 'flex-start',
              gap: 8,
            }}
          >
            {isTile && props.coinIcon && <CoinIcon src={props.coinIcon} alt={title} size="lg" />}
            {!!title && (
              <Text
                variant={own(titles, variant) ?? 'header4'}
                color={titleColor}
                weight={titleWeight}
                textAlign={isTile ? 'center' : undefined}
                accessibilityLabel={isDescribed ? title : description}
              >
                {title}
              </Text>
            )}
            {isDescribed && description && (
              <Text
                variant="value4"
                color={props.descriptionColor ?? 'black01'}
                weight={props.descriptionWeight ?? 400}
              >
                {description}
              </Text>
            )}
            {!isTile && props.CTALabel && (
              <View>
                <Pills
                  label={props.CTALabel}
                  variant="quinary"
                  size="lg"
                  icon={variant === 'primary' ? 'right_arrow_white' : undefined}
                  iconPosition="right"
                  iconSize="xxs"
                  onClick={props.onCTAClick}
                />
              </View>
            )}
          </View>
          {variant === 'primary' ? <PrimaryPicture {...props} /> : !isTile && <SidePicture {...props} />}
        </View>
      </Card>
    );
  },
);

/**
 * A picture wins over the mascot. The defaults apply only to fields that are `undefined`, so a
 * null or an empty text in any of the three mascot fields switches the mascot off, and the banner
 * then has nothing at the right.
 */
function PrimaryPicture({ image, ...props }: BannerProps) {
  const { mascotColor = 'pink', mascotExpression = 'smile', mascotAltText = 'Mascot smile pink' } = props;
  if (image) return <Image src={image} width={130} />;
  if (!mascotColor || !mascotExpression || !mascotAltText) return null;
  return <Mascot width={88} color={mascotColor} expression={mascotExpression} alt={mascotAltText} />;
}

/**
 * Keeps its 40% of the width even without a picture. Together with the 60% of the words this fills
 * the row, so the text wraps in the same way with and without one. Only a tertiary banner sets the
 * picture in from the edges.
 */
const SidePicture = ({ image, title, variant }: BannerProps) => (
  <View style={{ width: '40%', padding: variant === 'tertiary' ? space(3) : 0, alignItems: 'flex-end' }}>
    {!!image && <Image src={image} alt={title} />}
  </View>
);
