import { useEffect, useState } from 'react';

/** Nobody waits longer for the words, however slowly the animation comes. */
const LONGEST = 3000;

/** Whether an animation still plays that goes first, before the words that belong to it. Its end calls `end`. */
export function useFirstPlay() {
  const [isPlaying, setPlaying] = useState(true);
  const end = () => setPlaying(false);
  useEffect(() => {
    const timer = setTimeout(setPlaying, LONGEST, false);
    return () => clearTimeout(timer);
  }, []);
  return { isPlaying, end };
}
