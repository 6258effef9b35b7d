import { useEffect, useEffectEvent } from 'react';
import { useFocused } from '@/core/react/focus';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';

/** Another screen may ask for a tab by its type, in the entry "activeTabType". A request counts once. */
export function useRequestedTab(tabs: readonly { type?: string }[], select: (index: number) => void) {
  const isFocused = useFocused();
  const wanted = useStore((_, entry) => entry('activeTabType'));
  const answer = useEffectEvent(() => {
    const index = tabs.findIndex(({ type }) => type === wanted);
    if (index >= 0) select(index);
    setEntries({ activeTabType: '' });
  });
  useEffect(() => {
    if (isFocused && wanted) answer();
  }, [isFocused, wanted]);
}
