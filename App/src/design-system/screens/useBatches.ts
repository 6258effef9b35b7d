import { startTransition, useEffect, useState } from 'react';

/**
 * How many of `count` entries to draw: the first few at once, more of them with each step, so that a long list does not
 * hold up the page. Once all were drawn, whatever takes their place is drawn at once. `first` is the delay before the
 * first step, if it differs from that of the next ones.
 */
export function useBatches(count: number, size = 3, wait?: number, first = wait ?? 100): number {
  const [shown, setShown] = useState(size);
  const isOver = shown === Number.POSITIVE_INFINITY || count === 0;
  useEffect(() => {
    if (isOver) return undefined;
    const next = shown + size;
    const timer = setTimeout(
      // a transition, so that touches are handled first
      (count: number) => startTransition(() => setShown(count)),
      shown === size ? first : (wait ?? 50),
      next < count ? next : Number.POSITIVE_INFINITY,
    );
    return () => clearTimeout(timer);
  }, [isOver, shown, size, count, wait, first]);
  return shown;
}
