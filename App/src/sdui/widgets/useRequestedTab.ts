import { useEffect, useEffectEvent } from 'react';
import { entryAt } from '@/core/entries';
import { useFocused } from '@/core/react/focus';
import { useTracked } from '@/core/react/tracked';
import { updateLocalState } from '@/sdui/kit/componentState';

/** Another screen may ask for a tab by its type, in the entry "activeTabType". A request counts once. */
export function useRequestedTab(tabs: readonly { type?: string }[], select: (index: number) => void) {
  const isFocused = useFocused();
  const wanted = useTracked((get) => entryAt(get, 'activeTabType'));
  const answer = useEffectEvent(() => {
    const index = tabs.findIndex(({ type }) => type === wanted);
    if (index >= 0) select(index);
    updateLocalState('activeTabType', '');
  });
  useEffect(() => {
    if (isFocused && wanted) answer();
  }, [isFocused, wanted]);
}
