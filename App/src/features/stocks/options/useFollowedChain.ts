import { useLayoutEffect, useState } from 'react';
import { appendEntry, entries, mergeEntry, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import type { Chain } from './chain';

// the entries of a share's page: what its feed follows, and what that tells
const SYMBOLS = 'state_ie_asset_symbols';
export const STATS = 'state_ie_asset_stats';
const INFO = 'state_ie_asset_info';

const listIn = (entry: unknown): readonly unknown[] => (Array.isArray(entry) ? entry : []);

/** Has the page's feed follow the contracts of a chain as long as they are listed. */
export function useFollowedChain(chain: Chain) {
  const { streamSymbols = [], assetInfo, assetStats } = chain;
  /** What the page follows by itself stays, even when a chain has it, too. */
  const [others] = useState(() => listIn(entries()[SYMBOLS]));
  // a page that is loaded again begins its entries anew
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
  // before they are painted: without their values all contracts would cost nothing for a moment
  // biome-ignore lint/correctness/useExhaustiveDependencies: told again when the page has forgotten it
  useLayoutEffect(() => {
    if (assetInfo) mergeEntry(INFO, assetInfo);
    if (assetStats) mergeEntry(STATS, assetStats);
    if (streamSymbols.length) appendEntry(SYMBOLS, streamSymbols);
  }, [chain, isForgotten]);
}
