import type { Action } from '@/core/layout';
import { setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { log } from '@/features/funds/account/log';

// What the user has chosen to see on the page of a fund.

/** The properties of the fund in analytics events. */
interface About {
  assetType?: string;
  assetCap?: string;
  assetName?: string;
}

const aboutOf = ({ assetType, assetCap, assetName }: About) => ({ assetType, assetCap, assetName });

export const handleAssetReturnsDataType: Action<{ key?: string }> = ({ params: { key = '' } }) =>
  put('assets', { assetReturnsDataType: key });

/** Chooses whether the fund's investments are shown by sector or by company. */
export const updateAssetHoldingsTypeData: Action<About & { key?: string }> = ({ params }) => {
  const { key = '' } = params;
  log('Assets Holding Summary Investment Type Clicked', { ...aboutOf(params), investment_type: key });
  put('assets', { assetHoldingsTypeData: key });
};

type ValueType = ReturnType<typeof store.getState>['assets']['assetHoldingsValueType']['data'];

/** Switches to the next kind of value in `dataList`, and from the last one back to the first. */
export const toggleAssetHoldingsValueTypeData: Action<{ dataList?: readonly ValueType[] }> = ({ params }) => {
  const { dataList = [] } = params;
  const { index, data } = store.getState().assets.assetHoldingsValueType;
  const next = index + 1 < dataList.length ? index + 1 : 0;
  put('assets', { assetHoldingsValueType: { index: next, data: dataList[next] ?? data } });
};

export const handleAssetCollapsibleCard: Action<About & { eventName?: string }> = ({ params }) => {
  if (params.eventName) log(params.eventName, aboutOf(params));
  setEntries({ mfAssetStatsCard: false });
};
