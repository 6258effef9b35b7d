import { useEffect, useEffectEvent, useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { useLatest } from '@/core/react/useLatest';
import type { AnyRecord } from '@/core/records';
import { FETCH_COIN_DATA } from '@/data/catalogue/home';
import { useAsk } from '@/data/graphql/useAsk';
import { useStore } from '@/data/store/useStore';
import { nodesIn } from '@/features/shared/assets/useRows';
import { loadWatchlist } from './watchlist';

export function coinSymbol({ attributes }: LayoutNode): string | undefined {
  const symbol: unknown = attributes?.coinSymbol;
  return typeof symbol === 'string' ? symbol : undefined;
}

/**
 * The coins on the watchlist, and their rows. Only rows that are missing are loaded. Until the watchlist is known, the
 * rows that came with the page are shown.
 */
export function useWatchedRows(given: readonly LayoutNode[], params: AnyRecord, pulls: number) {
  const { watched, isUnknown } = useStore(({ assets }) => ({
    watched: assets.watchlistAssets,
    isUnknown: assets.watchListLoading,
  }));
  const [brought, bring] = useState<readonly LayoutNode[]>([]);
  /** The rows that the server sends for an empty watchlist. */
  const [instead, setInstead] = useState<readonly LayoutNode[]>([]);
  const [status, setStatus] = useState<'loading' | 'settled' | 'failed'>();
  const load = useLatest(
    () => loadWatchlist(params),
    ({ symbols, data }) => {
      bring(nodesIn(data));
      setInstead(symbols?.length === 0 ? nodesIn(data) : []);
      setStatus('settled');
    },
    {
      failed: () => setStatus('failed'),
      repeats: true,
    },
  );
  const retry = () => {
    setStatus('loading');
    void load();
  };
  const start = useEffectEvent(() => {
    if (isUnknown || pulls) retry();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each pull loads the list anew
  useEffect(() => start(), [pulls]);

  const all = [...given, ...brought];
  // some rows have the symbol of their coin in capitals
  const rows = new Map(all.map((row) => [coinSymbol(row)?.toLowerCase(), row]));
  const rowOf = (symbol: string) => rows.get(symbol.toLowerCase());
  const symbols = isUnknown ? [...new Set(all.flatMap((row) => coinSymbol(row) ?? []))] : watched;
  const missing = symbols.filter((symbol) => !rowOf(symbol));
  const { value: found } = useAsk(
    FETCH_COIN_DATA,
    { params: { ...params, coinSymbols: missing } },
    // while the watchlist loads there is no need to ask: it brings its rows along
    { skip: !missing.length || status === 'loading', read: nodesIn },
  );
  useEffect(() => {
    if (found) bring((before) => [...before, ...found]);
  }, [found]);
  const isMissing = isUnknown && !given.length;
  return {
    symbols,
    rows: symbols.length ? symbols.flatMap((symbol) => rowOf(symbol) ?? []) : instead,
    isLoading: isMissing && status !== 'settled' && status !== 'failed',
    /** Nobody knows whether there are any: an empty watchlist would be a guess. */
    hasFailed: isMissing && status === 'failed',
    retry,
  };
}
