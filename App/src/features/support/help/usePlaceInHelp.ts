import { useEffect } from 'react';
import { useFocused } from '@/core/react/focus';
import { isRecord } from '@/core/records';
import { put } from '@/data/store/put';

/**
 * Tells what the page is about from which the user begins a chat or a search, and how the server calls the events of
 * that search.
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
