import { useEffect, useState } from 'react';

/** Milliseconds after which the words appear, however far the animation has come. */
const LONGEST = 3000;

/**
 * For a page on which an animation plays first and words follow. `isPlaying` is true until the animation calls `end`,
 * or has taken too long.
 */
export function useFirstPlay() {
  const [isPlaying, setPlaying] = useState(true);
  const end = () => setPlaying(false);
  useEffect(() => {
    const timer = setTimeout(setPlaying, LONGEST, false);
    return () => clearTimeout(timer);
  }, []);
  return { isPlaying, end };
}
