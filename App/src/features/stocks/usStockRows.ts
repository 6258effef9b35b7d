import { useEffect, useEffectEvent } from 'react';
import type { DataHook, LayoutNode } from '@/core/layout';
import { formatCurrency, formatUnrealizedGain } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { useFocused } from '@/core/react/focus';
import { useLatest } from '@/core/react/requests';
import { useTracked } from '@/core/react/tracked';
import { type AnyRecord, isRecord } from '@/core/records';
import { FETCH_US_STOCK_PRICES, LOAD_USSTOCK_REALTIME_DATA } from '@/data/catalogue/prices';
import { client } from '@/data/graphql/client';
import { useLiveSubscription } from '@/data/live/liveSubscription';
import { updateUsStockAsset } from '@/data/store/assets';
import { store } from '@/data/store/store';
import { loadingList } from '@/features/shared/assets/cryptoCard';
import { usePulls, useRows } from '@/features/shared/assets/useRows';
import { detailsOf } from '@/sdui/kit/hookValues';

/** A dot, as in BRK.B, would part a path of the store. */
const keyOf = (symbol: unknown) => String(symbol).replaceAll('.', '_');
const pathOf = (symbol: unknown, field: string) => `assets.usStockAsset.${keyOf(symbol)}.${field}`;

/** Keeps what the backend tells of some stocks, as their rows show it. */
function keepPrices(prices: unknown) {
  for (const price of Array.isArray(prices) ? prices : []) {
    if (!isRecord(price) || typeof price.symbol !== 'string') continue;
    const { symbol, asset_price, price_change } = price;
    store.dispatch(
      updateUsStockAsset({
        key: keyOf(symbol),
        data: {
          asset_price: formatCurrency(asset_price, { currency: 'USD', stripSymbols: true }),
          price_change: formatUnrealizedGain(price_change, false),
        },
      }),
    );
  }
}

function useStockPrices(symbols: readonly string[]) {
  const isFocused = useFocused();
  useLiveSubscription({
    document: LOAD_USSTOCK_REALTIME_DATA,
    variables: symbols.length ? { coinSymbols: symbols } : undefined,
    onData: ({ fetchUSStockPrices }) => keepPrices(fetchUSStockPrices),
  });
  const load = useLatest(
    async () =>
      (
        await client.query({
          query: FETCH_US_STOCK_PRICES,
          variables: { usStockSymbols: symbols },
          fetchPolicy: 'no-cache',
        })
      ).data,
    (data) => keepPrices(data?.fetchUsStockPriceData),
  );
  const start = useEffectEvent(() => void load());
  const asked = symbols.join();
  useEffect(() => {
    if (isFocused && asked) start();
  }, [isFocused, asked]);
}

/** The row reads its live figures by itself. */
const live = (row: LayoutNode): LayoutNode => ({
  ...row,
  attributes: {
    ...row.attributes,
    priceStateKey: pathOf(row.attributes?.coinSymbol, 'asset_price'),
    percentageStateKey: pathOf(row.attributes?.coinSymbol, 'price_change'),
  },
});

/** Fills a list with US stocks. One of gainers leaves out those that no longer gain. */
export const useUsStocksRealtime: DataHook = (node, _, refresh) => {
  const { query, params = {} } = detailsOf<{ query?: string; params?: AnyRecord }>(node);
  const symbols = Array.isArray(params.usStockSymbols) ? params.usStockSymbols : [];
  useStockPrices(symbols);
  const { rows, isLoading } = useRows(symbols.length ? query : undefined, params, usePulls(refresh));
  const list = rows.length ? rows : (node.subComponents ?? []);
  const shown = useTracked((get) =>
    list.filter(({ attributes = {} }) => {
      if (params.listType !== 'top_gainers') return true;
      const change = get(pathOf(attributes.coinSymbol, 'price_change')) ?? attributes.percentChange;
      return (parseAmount(change) ?? 0) > 0;
    }),
  );
  if (!list.length && isLoading) return { itemData: loadingList };
  if (node.attributes?.attributesOnly && rows[0]) return { itemData: rows[0] };
  return { itemData: { ...node, subComponents: shown.map(live) } };
};
