import type { FrameProps } from '@/design-system/frame/widget';
import { radii } from '@/design-system/theme/sizes';
import { type Margins, marginStyle } from '@/design-system/theme/spacing';
import { Shimmer } from './Shimmer';

/** Stands for a card of that height while it loads. */
export const cardSkeleton = (height: number) => (card: Margins & FrameProps) => (
  <Shimmer style={{ ...marginStyle(card), height, borderRadius: radii.md }} />
);
