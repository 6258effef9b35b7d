import { useEffect, useState } from 'react';

/** Follows the value, but only when it has stayed the same for `delay` milliseconds. */
export function useDebounce<T>(value: T, delay: number): T {
  const [settled, settle] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => settle(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return settled;
}
