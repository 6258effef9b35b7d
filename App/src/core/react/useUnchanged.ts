import { useEffect, useRef } from 'react';

/**
 * Returns a function that tells later whether the form is unchanged. An answer to older entries must not open the next
 * page, or the user would confirm something else.
 */
export function useUnchanged(...entered: readonly unknown[]): () => boolean {
  const now = JSON.stringify(entered);
  const newest = useRef(now);
  useEffect(() => {
    newest.current = now;
  }, [now]);
  return () => newest.current === now;
}
