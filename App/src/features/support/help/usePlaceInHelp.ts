import { useEffect } from 'react';
import { useFocused } from '@/core/react/focus';
import { isRecord } from '@/core/records';
import { put } from '@/data/store/put';

/**
 * Stores what a help page is about, and how the server names the events of a search. A chat or a search that begins
 * there uses both.
 */
export function usePlaceInHelp(asset?: string, events?: unknown) {
  const isFocused = useFocused();
  useEffect(() => {
    if (!isFocused) return;
    put('support', {
      assetType: asset === 'us-stocks' || asset === 'fixed-deposit' ? asset : 'crypto',
      additionaData: isRecord(events) ? events : {},
    });
  }, [isFocused, asset, events]);
}
