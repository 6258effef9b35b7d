import type { FieldFunctionOptions, FieldPolicy, TypePolicies } from '@apollo/client';
import type { LayoutNode } from '@/core/layout';
import { type AnyRecord, equalShare, recordsIn } from '@/core/records';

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

/** What a list of payments is about. Further pages name both kinds of payment, where the first need not. */
const subjectOf: FieldPolicy['keyArgs'] = (args) => {
  const { asset = '', filter = '', transactionType = [] } = args?.params ?? {};
  const kinds = [transactionType].flat().sort().join();
  return JSON.stringify([asset, filter, kinds === 'deposits,withdrawals' ? '' : kinds]);
};

/**
 * A list of cards. A further page may begin with cards that are there already, such as the heading of a day. One with
 * nothing new is dropped: it was asked for twice, or it follows the last page, and says that there is nothing more.
 */
const history: FieldPolicy<readonly LayoutNode[] | null> = {
  keyArgs: subjectOf,
  merge(held, incoming, options) {
    if (!held?.length || !isFurtherPage(options)) return incoming;
    const cards = recordsIn<LayoutNode>(incoming);
    const isOver =
      cards[2]?.type === 'cardContainer' ||
      (cards.length === 1 && cards[0]?.componentIdentifier === 'noTransaction_main');
    const isNew = (next: LayoutNode) => !held.some((card) => equalShare(card, next) === card);
    const start = isOver ? -1 : cards.findIndex(isNew);
    return start < 0 ? held : [...held, ...cards.slice(start)];
  },
};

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
  getMututalFundTransactionProfileHistory: history,
  getSearchedAssetsV2: search,
  getTransactionHistory: history,
  getUSStockTransactionHistory: history,
  getUsStockOrdersHistory: history,
  getUSWalletTransactionHistory: history,
  getWalletHistory: history,
};

export const cacheRules: TypePolicies = { Query: { fields } };
