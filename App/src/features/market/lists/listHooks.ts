/*
 * Supplies list nodes with asset rows and returns the node to draw as `itemData`. In both hooks,
 * rows that have arrived replace the node's `subComponents`; without them the node is drawn as it
 * came, or a loading list stands in if it came with nothing. A pull raises the count from
 * `usePulls`, on which the requests depend.
 */
import type { DataHook } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { FETCH_COIN_DATA } from '@/data/catalogue/home';
import { useAsk } from '@/data/graphql/useAsk';
import { loadingList } from '@/features/shared/assets/loadingList';
import { nodesIn, usePulls, useRows } from '@/features/shared/assets/useRows';
import { detailsOf } from '@/sdui/kit/hookValues';
import { cryptoCard } from './cryptoCard';

/**
 * Fills a list with the rows of its query. A list that came with rows loads new ones only when the user pulls it down.
 */
export const useAssetRealtime: DataHook<{ query?: string; params?: AnyRecord }> = (node, _, refresh) => {
  const { query, params } = detailsOf(node);
  const { subComponents, attributes } = node;
  const pulls = usePulls(refresh);
  const isAsked = pulls > 0 || !subComponents?.length;
  const { rows, isLoading } = useRows(isAsked ? query : undefined, { ...params, version: 'v2' }, pulls);
  const [first] = rows;
  // With `attributesOnly` the first row itself becomes the result and the other rows are not used.
  if (first) return { itemData: attributes?.attributesOnly ? first : { ...node, subComponents: rows } };
  const isEmpty = isLoading && !subComponents?.length;
  return { itemData: isEmpty ? (attributes?.loadingJSON ?? loadingList) : node };
};

/** Fills a card with Bitcoin and Ethereum. */
export const useTopAssetsRealtime: DataHook = (node, _, refresh) => {
  const params = { coinSymbols: ['btc', 'eth'], subComponentDetails: cryptoCard };
  const options = { dependsOn: usePulls(refresh), read: nodesIn };
  const { value: rows, isCurrent, hasFailed } = useAsk(FETCH_COIN_DATA, { params }, options);
  if (rows?.length) return { itemData: { ...node, subComponents: rows } };
  // A failure ends the loading state, so the node itself is shown instead of an endless
  // placeholder.
  const isLoading = !isCurrent && !hasFailed;
  return { itemData: isLoading && !node.subComponents?.length ? loadingList : node };
};
