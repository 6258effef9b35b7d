import { useEffect, useEffectEvent, useRef } from 'react';
import { isDragging } from '@/core/platform/mouseDrag';

/** Milliseconds without a movement after which a pager counts as at rest. */
const STILL = 300;

/**
 * Calls `settle` when a pager has come to rest and nobody holds it. It may lie between two pages then, or on another
 * one than it was sent to: a touch stops it on its way, and so does a browser that scrolls to what gets the focus. At
 * the end of a long text inside a page, Android hands the rest of the movement to the pager. Call `moved` for each
 * scroll event.
 */
export function useRest(settle: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isHeld = useRef(false);
  const rest = useEffectEvent(settle);
  useEffect(() => () => clearTimeout(timer.current), []);
  const moved = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => (isHeld.current || isDragging() ? moved() : rest()), STILL);
  };
  const hold = () => {
    isHeld.current = true;
  };
  const letGo = () => {
    isHeld.current = false;
  };
  return {
    hand: {
      onTouchStart: hold,
      onTouchEnd: letGo,
      // a phone ends the touch when it begins to scroll
      onTouchCancel: letGo,
      onScrollBeginDrag: hold,
      onScrollEndDrag: letGo,
    },
    moved,
  };
}
