import { useEffect, useEffectEvent } from 'react';
import type { DataHook, LayoutNode } from '@/core/layout';
import { formatCurrency, formatUnrealizedGain } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { useFocused } from '@/core/react/focus';
import { useLatest } from '@/core/react/useLatest';
import { type AnyRecord, recordsIn } from '@/core/records';
import { FETCH_US_STOCK_PRICES, LOAD_USSTOCK_REALTIME_DATA } from '@/data/catalogue/prices';
import { ask } from '@/data/graphql/ask';
import { useLiveSubscription } from '@/data/live/liveSubscription';
import { mergeField } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { loadingList } from '@/features/shared/assets/loadingList';
import { usePulls, useRows } from '@/features/shared/assets/useRows';
import { detailsOf } from '@/sdui/kit/hookValues';

/** Replaces the dot of a symbol such as BRK.B, which would split a path of the store. */
const keyOf = (symbol: unknown) => String(symbol).replaceAll('.', '_');
const pathOf = (symbol: unknown, field: string) => `assets.usStockAsset.${keyOf(symbol)}.${field}`;

/** Stores the prices of stocks, formatted as rows show them. */
function keepPrices(prices: unknown) {
  const known = recordsIn(prices);
  mergeField(
    'assets',
    'usStockAsset',
    Object.fromEntries(
      known.map(({ symbol, asset_price, price_change }) => [
        keyOf(symbol),
        {
          asset_price: formatCurrency(asset_price, { currency: 'USD', stripSymbols: true }),
          price_change: formatUnrealizedGain(price_change, false),
        },
      ]),
    ),
  );
}

function useStockPrices(symbols: readonly string[]) {
  const isFocused = useFocused();
  useLiveSubscription({
    document: LOAD_USSTOCK_REALTIME_DATA,
    variables: symbols.length ? { coinSymbols: symbols } : undefined,
    onData: ({ fetchUSStockPrices }) => keepPrices(fetchUSStockPrices),
  });
  const load = useLatest(
    (signal) => ask(FETCH_US_STOCK_PRICES, { usStockSymbols: symbols }, { signal }),
    keepPrices,
    { repeats: true },
  );
  const start = useEffectEvent(() => void load());
  const asked = symbols.join();
  useEffect(() => {
    if (isFocused && asked) start();
  }, [isFocused, asked]);
}

/** Tells a row where the store has its live figures. */
const live = (row: LayoutNode): LayoutNode => ({
  ...row,
  attributes: {
    ...row.attributes,
    priceStateKey: pathOf(row.attributes?.coinSymbol, 'asset_price'),
    percentageStateKey: pathOf(row.attributes?.coinSymbol, 'price_change'),
  },
});

/** Fills a list with US stocks. A list of gainers leaves out stocks that no longer gain. */
export const useUsStocksRealtime: DataHook<{ query?: string; params?: AnyRecord }> = (node, _, refresh) => {
  const { query, params = {} } = detailsOf(node);
  const symbols = Array.isArray(params.usStockSymbols) ? params.usStockSymbols : [];
  useStockPrices(symbols);
  const { rows, isLoading } = useRows(symbols.length ? query : undefined, params, usePulls(refresh));
  const list = rows.length ? rows : (node.subComponents ?? []);
  const shown = useStore(({ assets }) =>
    list.filter(({ attributes = {} }) => {
      if (params.listType !== 'top_gainers') return true;
      const change =
        assets.usStockAsset[keyOf(attributes.coinSymbol)]?.price_change ?? attributes.percentChange;
      return (parseAmount(change) ?? 0) > 0;
    }),
  );
  if (!list.length && isLoading) return { itemData: loadingList };
  if (node.attributes?.attributesOnly && rows[0]) return { itemData: rows[0] };
  return { itemData: { ...node, subComponents: shown.map(live) } };
};
