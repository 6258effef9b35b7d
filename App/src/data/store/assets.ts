import type { LayoutNode } from '@/core/layout';

export const assets = {
  /** Live prices by the symbol of the stock. */
  usStockAsset: {} as Readonly<Record<string, { asset_price?: unknown; price_change?: unknown }>>,
  /** Symbols of the watched coins, as in `allCoins`. */
  watchlistAssets: [] as readonly string[],
  assetCards: [] as readonly LayoutNode[],
  watchListLoading: true,

  // on the page of a mutual fund
  exitLoadBottomSheet: false,
  assetHoldingsTypeData: 'SECTORS',
  assetReturnsDataType: 'SIP',
  assetHoldingsValueType: { index: 0, data: { key: 'value', label: 'Value' } },
};
