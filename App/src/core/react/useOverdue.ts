import { useEffect, useState } from 'react';
import { PATIENCE } from '@/core/async';

/**
 * True when a wait has lasted too long for a user (`PATIENCE`). A new value of `wait` starts the time again; false
 * stops it.
 */
export function useOverdue(wait: unknown): boolean {
  const [isOverdue, setOverdue] = useState(false);
  useEffect(() => {
    setOverdue(false);
    if (!wait) return undefined;
    const timer = setTimeout(() => setOverdue(true), PATIENCE);
    return () => clearTimeout(timer);
  }, [wait]);
  return isOverdue;
}
