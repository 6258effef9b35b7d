/*
 * Draws a round picture in a ringed card that can be pressed. The caller says whether the story
 * has been watched; the icon only picks the ring's colour by it and does not change it on a press.
 */
import { Card } from '@/design-system/basics/Card';
import { iconSize } from '@/design-system/basics/Icon';
import { Picture } from '@/design-system/basics/Picture';
import { Touchable } from '@/design-system/basics/Touchable';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type { Size } from '@/design-system/theme/vocabulary';

export interface StoryIconProps {
  /** Address of the picture. Without it, nothing is drawn. */
  imageUrl?: string;
  isWatched?: boolean;
  size?: Size;
  onClick?: (event: unknown) => unknown;
}

/**
 * Width of the border, counted twice in the card's width. A side of 40 thus gives 40 + 4 plus
 * twice the gap of `space(0.5)`.
 */
const RING = 2;

/** Opens a story. Its ring is coloured until the story has been watched. */
export const StoryIcon = widget<StoryIconProps>(
  'StoryIcon',
  { fetched: { imageUrl: 'text' } },
  ({ imageUrl, isWatched, size = 'md', ...props }) => {
    // An empty address is treated like a missing one.
    if (!imageUrl) return null;
    const side = iconSize(size);
    return (
      <Touchable
        onClick={props.onClick}
        applyScalingFeedback={false}
        accessibilityLabel={props.accessibilityLabel ?? 'Story'}
      >
        <Card
          width={side + 2 * (RING + space(0.5))}
          p="xxxs"
          radius="xxl"
          borderWidth={RING}
          borderColor={isWatched ? 'grey_grey' : 'market_up'}
        >
          <Picture addresses={[imageUrl]} style={{ width: side, height: side, borderRadius: side / 2 }} />
        </Card>
      </Touchable>
    );
  },
);
