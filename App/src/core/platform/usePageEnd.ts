import { useEffect, useEffectEvent, useState } from 'react';
import { useFocused } from '@/core/react/focus';
import { endWatcher } from './endWatcher';

/**
 * Calls `lead` when a web page has reached its end (see `endWatcher`). It waits until the user sees this screen, so
 * that it never takes them away from another one, and runs again when they come back.
 */
export function usePageEnd(
  end: string | undefined,
  lead: (query: URLSearchParams) => unknown,
  needed?: string,
) {
  const [query, setQuery] = useState<URLSearchParams>();
  const [watch] = useState(() => endWatcher(end, setQuery, needed));
  const leadOn = useEffectEvent(lead);
  const isFocused = useFocused();
  useEffect(() => {
    if (query && isFocused) leadOn(query);
  }, [query, isFocused]);
  return { watch, isOver: query !== undefined };
}
