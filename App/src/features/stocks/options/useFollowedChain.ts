import { useLayoutEffect, useState } from 'react';
import { appendEntry, entries, mergeEntry, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import type { Chain } from './chain';

// entries of a share's page: the symbols that its feed follows, and the figures that the feed sends
const SYMBOLS = 'state_ie_asset_symbols';
export const STATS = 'state_ie_asset_stats';
const INFO = 'state_ie_asset_info';

const listIn = (entry: unknown): readonly unknown[] => (Array.isArray(entry) ? entry : []);

/** Has the page's feed follow the contracts of a chain as long as they are listed. */
export function useFollowedChain(chain: Chain) {
  const { streamSymbols = [], assetInfo, assetStats } = chain;
  /** Symbols that the page follows by itself. They stay followed when a chain with the same symbols goes. */
  const [others] = useState(() => listIn(entries()[SYMBOLS]));
  // a page that is loaded again resets this entry, so the symbols have to be added again
  const isForgotten = useStore((_, entry) => {
    const followed = listIn(entry(SYMBOLS));
    return streamSymbols.some((symbol) => !followed.includes(symbol));
  });
  useLayoutEffect(
    () => () => {
      const gone = new Set<unknown>(chain.streamSymbols?.filter((symbol) => !others.includes(symbol)));
      if (gone.size) setEntries({ [SYMBOLS]: listIn(entries()[SYMBOLS]).filter((each) => !gone.has(each)) });
    },
    [chain, others],
  );
  // before the first paint: without their figures, all contracts would show a price of 0 for a moment
  // biome-ignore lint/correctness/useExhaustiveDependencies: told again when the page has forgotten it
  useLayoutEffect(() => {
    if (assetInfo) mergeEntry(INFO, assetInfo);
    if (assetStats) mergeEntry(STATS, assetStats);
    if (streamSymbols.length) appendEntry(SYMBOLS, streamSymbols);
  }, [chain, isForgotten]);
}
