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
  /** How old a horizontal one is. */
  passedTime?: string;
  onClick?: (event?: unknown) => unknown;
  titleAccessLabel?: string;
  authorAccessLabel?: string;
  readsAccessLabel?: string;
  passedTimeAccessLabel?: string;

  /** Of a vertical card. */
  height?: number;
  badgeTitle?: string;
  badgeVariant?: BadgeVariant;
  badgeTitleAccessLabel?: string;

  /** Of all but a vertical card. */
  borderRadiusTop?: boolean;
  borderRadiusBottom?: boolean;

  /** Of an overlay. */
  titleWeight?: Weight;
  titleVariant?: TextVariant;
  /** Only "overlay-header" follows it. */
  overlayAspectRatio?: number;
  hasBottomBar?: boolean;
  /** Null for a green one. */
  bottomBarColor?: CardColour | null;
  bottomBarTextColor?: TextColour;
  bottomIcon?: IconName;
  /** Of a film on the public video site, which a press plays. */
  videoId?: string | number;
  /** In place of playing the film. */
  onYoutubeVideoClick?: () => unknown;
}

const variants = { vertical: NewsTile, horizontal: NewsRow };

/** Something to read or to watch. */
export const NewsCard = widget<NewsCardProps>(
  'NewsCard',
  { fetched: { title: 'text', image: 'text' }, kinds: { reads: 'text' }, nullable: ['bottomBarColor'] },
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
