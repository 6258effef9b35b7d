import { useEffect, useMemo } from 'react';
import { entryPath } from '@/core/entries';
import type { DataHook, LayoutNode } from '@/core/layout';
import { type AnyRecord, isRecord, readKeys } from '@/core/records';
import { entries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { coinPicture } from '@/features/shared/assets/coinPicture';
import { loadingList } from '@/features/shared/assets/loadingList';
import { usePulls } from '@/features/shared/assets/useRows';
import { detailsOf } from '@/sdui/kit/hookValues';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { coinSymbol, useWatchedRows } from './useWatchedRows';
import { adoptWatchlist } from './watchlist';

/** The most coins that the card shows. The market shows all of them. */
const MOST = 5;

/**
 * The pill opens the whole watchlist when the card is full, else the list of all coins, where the user can add more.
 */
function withPill(node: LayoutNode, count: number): LayoutNode {
  const { onCTAClick } = node.attributes?.actions ?? {};
  const isFull = count >= MOST;
  const params = { ...onCTAClick?.params, categoryKey: isFull ? 'watchlist' : 'all' };
  return {
    ...node,
    attributes: {
      ...node.attributes,
      pillLabel: isFull ? 'View All' : 'Add More',
      actions: { onCTAClick: { ...onCTAClick, params } },
    },
  };
}

/** Fills the card with the coins on the watchlist. Other nodes in it are shown only while there are none. */
export const useWatchlistRealtime: DataHook<{ params?: AnyRecord }> = (node, _, refresh) => {
  const children = node.subComponents ?? [];
  const { params = {} } = detailsOf(node);
  const list = useWatchedRows(children.filter(coinSymbol), params, usePulls(refresh));
  const { symbols, rows } = list;
  if (list.isLoading) return { itemData: node.attributes?.loadingJSON ?? loadingList };
  if (list.hasFailed) return { itemData: { ...node, subComponents: [tryAgain(list.retry)] } };
  const { attributes, ...filled } = withPill(node, symbols.length);
  return {
    itemData: {
      ...filled,
      attributes: { ...attributes, mt: '0b', pillsLabelAccessLabel: attributes?.pillLabel },
      subComponents: rows.length ? rows.slice(0, MOST) : children.filter((child) => !coinSymbol(child)),
    },
  };
};

interface Named {
  symbol: string;
  coin_name?: string;
  isLTP?: boolean;
  coin_rate_precision?: number;
  inr_precision?: number;
}

/** A row for a coin that was added while the page was open. It shows the live price. */
function localRow(coin: Named, template: LayoutNode, position: number): LayoutNode {
  const { symbol, coin_name: name = symbol, isLTP } = coin;
  const { allCoins, watchlistData } = entries();
  const price = readKeys(allCoins, [symbol, 'buy_rate']) ?? readKeys(watchlistData, [symbol, 'buy_rate']);
  const change =
    readKeys(allCoins, [symbol, 'change_day']) ?? readKeys(watchlistData, [symbol, 'change_day']);
  const coinIcon = coinPicture(symbol);
  const onClick = template.attributes?.actions?.onClick;
  const value = (of: unknown) => ({ value: of as string });
  return {
    ...template,
    uid: symbol,
    attributes: {
      ...template.attributes,
      coinName: name,
      coinNameAccessLabel: name,
      coinSymbol: symbol,
      coinSymbolAccessLabel: symbol,
      coinIcon,
      price,
      percentChange: change,
      isLTP,
      priceStateKey: entryPath(`allCoins.${symbol}.buy_rate`),
      percentageStateKey: entryPath(`allCoins.${symbol}.change_day`),
      actions: {
        ...template.attributes?.actions,
        onClick: {
          ...onClick,
          params: {
            ...onClick?.params,
            symbol,
            name,
            coinIcon,
            price,
            coinPrecision: coin.coin_rate_precision,
            eventDetails: {
              event_name: 'Clicked',
              component_name: 'Asset Card',
              event_properties: {
                symbol: value(symbol),
                section: value('Watchlist'),
                page: value('ASSETHOME'),
                position: value(position),
                currencyTag: value(''),
                assetSymbol: value(symbol),
                assetName: value(name),
                assetPrice: value(price),
              },
            },
          },
        },
      },
    },
  };
}

/** Shows the watchlist of the page, and the changes that the user makes while it is open. */
export const useUpdateWatchlist: DataHook = (node) => {
  const { given, watched, coins } = useStore(({ assets }, entry) => {
    const watched = assets.watchlistAssets;
    const known = (symbol: string) => entry(`allCoins.${symbol}`) ?? entry(`watchlistData.${symbol}`) ?? {};
    return {
      given: entry('user_watchList') as readonly string[] | undefined,
      watched,
      coins: watched.slice(0, MOST).map((symbol): Named => {
        const { coin_name, isLTP, coin_rate_precision, inr_precision } = known(symbol) as Named;
        return { symbol, coin_name, isLTP, coin_rate_precision, inr_precision };
      }),
    };
  });
  // a page without a watchlist does not change the stored one
  useEffect(() => {
    if (Array.isArray(given)) adoptWatchlist(given);
  }, [given]);

  const { subComponentDetails } = node.attributes ?? {};
  const rows = useMemo(
    () => coins.map((coin, i) => localRow(coin, isRecord(subComponentDetails) ? subComponentDetails : {}, i)),
    [coins, subComponentDetails],
  );
  const isAsGiven = given === undefined || given.join() === watched.join();
  const filled = withPill(node, watched.length);
  return { itemData: isAsGiven ? filled : { ...filled, subComponents: rows } };
};
