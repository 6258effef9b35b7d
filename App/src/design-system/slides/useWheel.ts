import { useRef } from 'react';

/** Pixels that a browser scrolls at a notch of a mouse's wheel; the steps of a touch pad are smaller. */
const NOTCH = 50;
/** Milliseconds within which several notches only turn one page. */
const SPIN = 400;

/**
 * Turns a page when the user moves the mouse wheel. By itself, a browser would scroll a little and go back. Call
 * `moved` for each scroll event: there is one only if nothing inside the page has used the wheel.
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
