import { useEffect, useEffectEvent, useState } from 'react';
import { useFocused } from '@/core/react/focus';
import { endWatcher } from './endWatcher';

/**
 * Follows a web page to its end: see `endWatcher`. `lead` runs when the user sees this screen, for over another one it
 * would take them away from there; and again if they come back to it.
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
