import type { FieldFunctionOptions, FieldPolicy, TypePolicies } from '@apollo/client';
import type { AnyRecord } from '@/core/records';

/** Whether the answer continues a list. Pages are counted from 1. The search counts rows instead, from 0. */
function isFurtherPage({ args }: Pick<FieldFunctionOptions, 'args'>): boolean {
  const { isFetchMore, offset, pageNumber } = { ...args, ...args?.params };
  return Boolean(isFetchMore) || Number(offset ?? pageNumber) > 1;
}

/** A list that grows page by page. A first page takes the place of all that was there. */
const pages = (keyArgs: FieldPolicy['keyArgs'] = false): FieldPolicy<readonly unknown[] | null> => ({
  keyArgs,
  merge: (held, incoming, options) =>
    isFurtherPage(options) ? [...(held ?? []), ...(incoming ?? [])] : incoming,
});

interface SearchAnswer extends AnyRecord {
  assetTypes?: unknown;
  allCryptoData?: readonly { index: number }[];
}

/** Only the list of all coins has further pages. One that was asked for twice counts once. */
const search: FieldPolicy<SearchAnswer | null> = {
  keyArgs: false,
  merge(held, incoming, options) {
    if (!held || !isFurtherPage(options)) return incoming;
    if (!incoming) return held;
    if (JSON.stringify(held.assetTypes) !== JSON.stringify(incoming.assetTypes)) return incoming;
    const rows = held.allCryptoData ?? [];
    const last = rows.at(-1)?.index ?? -1;
    const added = incoming.allCryptoData?.filter(({ index }) => index > last) ?? [];
    return { ...held, allCryptoData: [...rows, ...added] };
  },
};

const fields: Record<string, FieldPolicy> = {
  fetchClosedOrders: pages(),
  fetchUSStockAssetData: pages((args) => JSON.stringify(args?.params?.columnName) ?? ''),
  getSearchedAssetsV2: search,
};

export const cacheRules: TypePolicies = { Query: { fields } };
