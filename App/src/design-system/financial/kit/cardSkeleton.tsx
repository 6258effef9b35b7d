import { radii } from '@/design-system/foundation/data/sizes';
import { Shimmer } from '@/design-system/foundation/Shimmer';
import { type Margins, marginStyle } from '@/design-system/foundation/spacing';
import type { FrameProps } from '@/design-system/foundation/widget';

/** Stands for a card of that height while it loads. */
export const cardSkeleton = (height: number) => (card: Margins & FrameProps) => (
  <Shimmer style={{ ...marginStyle(card), height, borderRadius: radii.md }} />
);
