import { useEffect, useRef, useState } from 'react';

/**
 * Scrolls in `duration` milliseconds. The platforms' own scroll animation does not let the caller choose how long it
 * takes.
 */
export function useGlide(scrollTo: (offset: number) => void, duration = 0) {
  const [isGliding, setGliding] = useState(false);
  const frame = useRef(0);
  useEffect(() => () => cancelAnimationFrame(frame.current), []);
  const halt = () => {
    cancelAnimationFrame(frame.current);
    setGliding(false);
  };
  const glide = (from: number, to: number) => {
    cancelAnimationFrame(frame.current);
    setGliding(true);
    const start = performance.now();
    const step = () => {
      const passed = Math.min(1, (performance.now() - start) / duration);
      scrollTo(from + (to - from) * (1 - (1 - passed) ** 3));
      if (passed === 1) setGliding(false);
      else frame.current = requestAnimationFrame(step);
    };
    frame.current = requestAnimationFrame(step);
  };
  return { isGliding, glide, halt };
}
