/*
 * Draws a round picture inside a ringed card that can be pressed. The ring's colour depends on
 * isWatched alone, which the caller must update after a press, since the component keeps no state
 * of its own.
 */
import { Card } from '@/design-system/foundation/Card';
import type { Size } from '@/design-system/foundation/data/vocabulary';
import { iconSize } from '@/design-system/foundation/Icon';
import { Picture } from '@/design-system/foundation/Picture';
import { Touchable } from '@/design-system/foundation/Touchable';
import { widget } from '@/design-system/foundation/widget';

export interface StoryIconProps {
  /** Without a picture there is no story, and nothing to see. */
  imageUrl?: string;
  isWatched?: boolean;
  size?: Size;
  onClick?: (event: unknown) => unknown;
}

/** Opens a story. Its ring is coloured until the story has been watched. */
export const StoryIcon = widget<StoryIconProps>(
  'StoryIcon',
  {},
  ({ imageUrl, isWatched, size = 'md', ...props }) => {
    // An empty address counts as no picture, so neither a ring nor a press target is left behind.
    if (!imageUrl) return null;
    // Width and height share this value and the corner radius is half of it, which makes a circle:
    // a side of 40 gets a radius of 20.
    const side = iconSize(size);
    return (
      <Touchable
        onClick={props.onClick}
        applyScalingFeedback={false}
        accessibilityLabel={props.accessibilityLabel ?? 'Story'}
      >
        <Card
          alignSelf="flex-start"
          p="xxxs"
          radius="xxl"
          borderWidth={2}
          borderColor={isWatched ? 'grey_grey' : 'market_up'}
        >
          <Picture addresses={[imageUrl]} style={{ width: side, height: side, borderRadius: side / 2 }} />
        </Card>
      </Touchable>
    );
  },
);
