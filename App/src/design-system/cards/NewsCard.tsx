import { own } from '@/core/records';
import { widget } from '@/design-system/frame/widget';
import type {
  BadgeVariant,
  CardColour,
  IconName,
  NewsCardVariant,
  TextColour,
  TextVariant,
  Weight,
} from '@/design-system/theme/vocabulary';
import { NewsOverlay } from './NewsOverlay';
import { NewsRow } from './NewsRow';
import { NewsTile } from './NewsTile';

export interface NewsCardProps {
  variant?: NewsCardVariant;
  title?: string;
  image?: string;
  author?: string;
  /** How often it was read, or when it was written. */
  reads?: string;
  /** How old the news is. Only horizontal cards show it. */
  passedTime?: string;
  onClick?: (event?: unknown) => unknown;
  titleAccessLabel?: string;
  authorAccessLabel?: string;
  readsAccessLabel?: string;
  passedTimeAccessLabel?: string;

  /** Only for vertical cards. */
  height?: number;
  badgeTitle?: string;
  badgeVariant?: BadgeVariant;
  badgeTitleAccessLabel?: string;

  /** For all variants but the vertical one. */
  borderRadiusTop?: boolean;
  borderRadiusBottom?: boolean;

  /** Only for the overlay variants. */
  titleWeight?: Weight;
  titleVariant?: TextVariant;
  /** Only "overlay-header" uses this ratio. */
  overlayAspectRatio?: number;
  hasBottomBar?: boolean;
  /** The colour of the bar; null makes it green. */
  bottomBarColor?: CardColour | null;
  bottomBarTextColor?: TextColour;
  bottomIcon?: IconName;
  /** Id of a film on the public video site. A press on the card plays it. */
  videoId?: string | number;
  /** In place of playing the film. */
  onYoutubeVideoClick?: () => unknown;
}

const variants = { vertical: NewsTile, horizontal: NewsRow };

/** A card for news to read or a film to watch. */
export const NewsCard = widget<NewsCardProps>(
  'NewsCard',
  {
    fetched: { title: 'text', image: 'text' },
    kinds: { reads: 'text' },
  },
  ({ variant = 'vertical', ...props }) => {
    const Variant = own(variants, variant);
    return Variant ? (
      <Variant {...props} />
    ) : (
      <NewsOverlay
        {...props}
        aspectRatio={variant === 'overlay-header' ? (props.overlayAspectRatio ?? 15 / 13) : 1.6}
      />
    );
  },
);

export interface NewsVariantProps extends Omit<NewsCardProps, 'variant'> {
  testId?: string;
}
