import { useRef } from 'react';

/** Pixels that a browser scrolls at a notch of a mouse's wheel; the steps of a touch pad are smaller. */
const NOTCH = 50;
/** Milliseconds in which all notches turn one page. */
const SPIN = 400;

/**
 * A notch turns a page. Of itself a browser scrolls a little and goes back. Call `moved` for each scroll event: that
 * comes only when nothing inside the page has taken the notch.
 */
export function useWheel(turn: (way: number) => void) {
  const way = useRef(0);
  const last = useRef(Number.NEGATIVE_INFINITY);
  return {
    wheel: {
      onWheel({ nativeEvent: { deltaY } }: { nativeEvent: { deltaY: number } }) {
        way.current = Math.abs(deltaY) < NOTCH ? 0 : Math.sign(deltaY);
      },
    },
    moved() {
      if (!way.current) return;
      const now = performance.now();
      if (now - last.current > SPIN) {
        last.current = now;
        turn(way.current);
      }
      way.current = 0;
    },
  };
}
