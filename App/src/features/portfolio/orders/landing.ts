import { own } from '@/core/records';

/** The asset classes that the orders page can show, with the switch that opens each to the user. */
export const assets = {
  crypto: { title: 'Crypto', opens: undefined },
  us_stock: { title: 'US Stocks', opens: 'isUSStockEnabled' },
  mutual_funds: { title: 'Mutual Funds', opens: 'isMutualFundsEnabled' },
  fixed_deposit: { title: 'Fixed Deposit', opens: 'isFixedDepositEnabled' },
} as const;
export type Asset = keyof typeof assets;
export type View = 'open' | 'history';

export interface OrderParams {
  /** Only the orders for this asset. */
  symbol?: string;
  assetType?: string;
  activeTab?: string;
  /** Name of the page that the back arrow opens. */
  redirectTo?: string;
  /** Lists the orders for all US stocks, even if there is a symbol. */
  fetchAllAssets?: unknown;
  /** "Boosted" opens with the orders that use borrowed money. */
  isBoostedSelected?: string;
}

export const FUNDS = 'MUTUAL_FUNDS';

/** The asset to which the orders are limited, if any. Funds are always listed together. */
export const symbolFilter = ({ symbol, assetType }: OrderParams) =>
  assetType === FUNDS ? undefined : symbol || undefined;

/** The class that the page opens with, among those that are open to the user. */
export function firstAsset({ assetType = '' }: OrderParams, shown: readonly Asset[]): Asset {
  const name = assetType.toLowerCase();
  return own(assets, name) && shown.includes(name as Asset) ? (name as Asset) : 'crypto';
}

/**
 * The view that opens first: as a rule the history when no order is open. A count is missing until its answer has come.
 */
export function landingView(
  params: OrderParams,
  first: Asset,
  open: { coins?: number; stocks?: number },
): View {
  const { assetType, activeTab, isBoostedSelected } = params;
  if (assetType === FUNDS) return activeTab === 'open' ? 'open' : 'history';
  const isForStocks = first === 'us_stock';
  if (isForStocks && open.stocks && activeTab !== 'history') return 'open';
  const hasNone = isForStocks || (first === 'crypto' && open.coins === 0);
  return activeTab === 'history' || (hasNone && !isBoostedSelected) ? 'history' : 'open';
}
