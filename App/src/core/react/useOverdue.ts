import { useEffect, useState } from 'react';
import { PATIENCE } from '@/core/async';

/** Whether a wait has lasted longer than somebody looks at a screen. Another value is another wait; false is none. */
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
