import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform } from 'react-native';

/** Milliseconds without a movement after which a pager counts as at rest. */
const STILL = 300;

/**
 * Calls `settle` when a pager has come to rest. At the end of a long text inside a page, Android hands the rest of the
 * movement to the pager, which then stays between two pages. Call `moved` for each scroll event.
 */
export function useRest(settle: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isDragged = useRef(false);
  const rest = useEffectEvent(settle);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    drag: {
      onScrollBeginDrag() {
        isDragged.current = true;
      },
      onScrollEndDrag() {
        isDragged.current = false;
      },
    },
    moved() {
      clearTimeout(timer.current);
      if (Platform.OS === 'android') timer.current = setTimeout(() => isDragged.current || rest(), STILL);
    },
  };
}
