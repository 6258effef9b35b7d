/*
 * Draws one story page: a picture over the whole area and up to two buttons in a row at its
 * bottom. Both buttons are first described as data with their defaults, then those without a
 * handler are left out. The page keeps no state and knows nothing of time or of other pages.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/design-system/basics/Box';
import { Picture } from '@/design-system/basics/Picture';
import { Pills } from '@/design-system/basics/Pills';
import { widget } from '@/design-system/frame/widget';
import type { IconName, PillVariant, Size } from '@/design-system/theme/vocabulary';

export interface StoryCarouselItemsProps {
  imageBannerUri: string;
  /** What the picture shows. */
  heading?: string;
  /**
   * Its presence makes the button appear. A label or icon alone draws nothing.
   */
  onReadMoreClick?: (label: string) => unknown;
  readMoreLabel?: string;
  readMoreIcon?: IconName;
  readMoreSrc?: string;
  readVariant?: PillVariant;
  readSize?: Size;
  onShareClick?: (label: string) => unknown;
  shareLabel?: string;
  shareIcon?: IconName;
  shareSrc?: string;
  shareVariant?: PillVariant;
  shareSize?: Size;
}

/** One page of a story: a picture that fills it, and what the user can do about it. */
export const StoryCarouselItems = widget<StoryCarouselItemsProps>(
  'StoryCarouselItems',
  { required: ['imageBannerUri'], fetched: { heading: 'text' } },
  (props) => {
    // The order matters: the key of each button comes from its place, 0 for reading and 1 for
    // sharing. The entries always exist, and a missing `onClick` is what hides one.
    const pills = [
      {
        label: props.readMoreLabel ?? 'readMore',
        icon: props.readMoreIcon ?? 'read_more_blue',
        iconSrc: props.readMoreSrc,
        variant: props.readVariant,
        iconSize: props.readSize,
        onClick: props.onReadMoreClick,
      },
      {
        label: props.shareLabel ?? 'Share',
        icon: props.shareIcon ?? 'share_white',
        iconSrc: props.shareSrc,
        variant: props.shareVariant,
        iconSize: props.shareSize,
        onClick: props.onShareClick,
      },
    ] as const;
    // The picture comes first and is placed absolutely, so the buttons lie above it. Each button
    // takes half of the row, so a single one stands in the middle at half width. The fallbacks for
    // `variant` and `iconSize` must follow the spread, which would otherwise overwrite them with
    // undefined.
    return (
      <View style={{ flex: 1 }}>
        <Picture
          addresses={[props.imageBannerUri]}
          label={props.heading}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        <View style={{ flex: 1, justifyContent: 'flex-end' }}>
          <Box flexDirection="row" justifyContent="center" px="4b" py="6b">
            {pills.map(
              (pill, i) =>
                pill.onClick && (
                  <Box key={i === 0 ? 'read' : 'share'} width="50%" p="1b">
                    <Pills
                      {...pill}
                      variant={pill.variant ?? 'quinary'}
                      iconSize={pill.iconSize ?? 'xxs'}
                      isFluid
                      isBorder
                    />
                  </Box>
                ),
            )}
          </Box>
        </View>
      </View>
    );
  },
);
