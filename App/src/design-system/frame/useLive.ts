import { useTracked } from '@/core/react/tracked';

/** What the store has at the path, 0 and false included; until then, or without a path, the given value. */
export function useLive<T>(path: string | undefined, value: T): T {
  const found = useTracked((get) => (path ? get(path) : undefined));
  return found === undefined || found === null || found === '' ? value : (found as T);
}
