import type { LayoutNode } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { slice } from './slice';

const initialState = {
  /** Live prices by the symbol of the stock. */
  usStockAsset: {} as Readonly<Record<string, { asset_price?: unknown; price_change?: unknown }>>,
  /** Symbols of the watched coins, as in `allCoins`. */
  watchlistAssets: [] as readonly string[],
  assetCards: [] as readonly LayoutNode[],
  watchListLoading: true,

  riskoMeterData: {} as AnyRecord,
  showRiskoMeter: false,
  showStateSelection: false,

  // on the page of a mutual fund
  exitLoadBottomSheet: false,
  assetHoldingsTypeData: 'SECTORS',
  assetReturnsDataType: 'SIP',
  assetHoldingsValueType: { index: 0, data: { key: 'value', label: 'Value' } },
};
type Assets = typeof initialState;

const { reducer, on, set } = slice('asset', initialState);

export { reducer as assets };

export const updateUsStockAsset = on(
  'updateUsStockAsset',
  ({ usStockAsset }, { key, data }: { key: string; data: Assets['usStockAsset'][string] }) => ({
    usStockAsset: { ...usStockAsset, [key]: data },
  }),
);
export const updateWatchlistAsset = on(
  'updateWatchlistAsset',
  (_, { watchlistAssets }: Pick<Assets, 'watchlistAssets'>) => ({ watchlistAssets }),
);
export const updateAssetCards = on('updateAssetCards', (_, { assetCards }: Pick<Assets, 'assetCards'>) => ({
  assetCards,
}));
export const updateWatchListLoading = set('updateWatchListLoading', 'watchListLoading');

export const updateRiskoMeter = set('updateRiskoMeter', 'riskoMeterData');
export const updateShowRiskoMeter = set('updateShowRiskoMeter', 'showRiskoMeter');
export const updateShowStateSelection = set('updateShowStateSelection', 'showStateSelection');

export const toggleExitLoadBottomSheet = on('toggleExitLoadBottomSheet', ({ exitLoadBottomSheet }) => ({
  exitLoadBottomSheet: !exitLoadBottomSheet,
}));
export const updateAssetHoldingsType = set('updateAssetHoldingsType', 'assetHoldingsTypeData');
export const updateAssetHoldingsValueType = set('updateAssetHoldingsValueType', 'assetHoldingsValueType');
export const updateAssetReturnsDataType = set('updateAssetReturnsDataType', 'assetReturnsDataType');
