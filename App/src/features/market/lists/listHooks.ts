import type { DataHook } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { cryptoCard, loadingList } from '@/features/shared/assets/cryptoCard';
import { usePulls, useRows } from '@/features/shared/assets/useRows';
import { detailsOf } from '@/sdui/kit/hookValues';

/** Fills a list with the coins that its query finds. One that came with its rows asks only when the user pulls. */
export const useAssetRealtime: DataHook<{ query?: string; params?: AnyRecord }> = (node, _, refresh) => {
  const { query, params } = detailsOf(node);
  const { subComponents, attributes } = node;
  const pulls = usePulls(refresh);
  const isAsked = pulls > 0 || !subComponents?.length;
  const { rows, isLoading } = useRows(isAsked ? query : undefined, { ...params, version: 'v2' }, pulls);
  const [first] = rows;
  if (first) return { itemData: attributes?.attributesOnly ? first : { ...node, subComponents: rows } };
  const isEmpty = isLoading && !subComponents?.length;
  return { itemData: isEmpty ? (attributes?.loadingJSON ?? loadingList) : node };
};

/** Fills a card with the two coins that everybody knows. */
export const useTopAssetsRealtime: DataHook = (node, _, refresh) => {
  const params = { coinSymbols: ['btc', 'eth'], subComponentDetails: cryptoCard };
  const { rows, isLoading } = useRows('fetchCoinData', params, usePulls(refresh));
  if (rows.length) return { itemData: { ...node, subComponents: rows } };
  return { itemData: isLoading && !node.subComponents?.length ? loadingList : node };
};
