import { getAssetClassQueryTenant } from '@/core/config/assetClasses';
import type { AnyRecord } from '@/core/records';

export interface AssetParams {
  symbol?: string;
  assetType?: string;
  /** Name and logo, if the page that leads here knows them already. */
  name?: string;
  coinIcon?: string;
  /** The backend leads back here because an order did not go through, and `msg` says why. */
  stopRealTimeFLow?: unknown;
  msg?: string;
  /** Only set when a link or a push message has opened the page. */
  navigation?: string;
  /** Push messages have their parameters one level deeper. */
  params?: AssetParams;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    ASSET: AssetParams & AnyRecord;
  }
}

/** The asset that a route names. Links may write coins and asset classes in upper or lower case. */
export function assetIn({ params, ...own }: AssetParams = {}) {
  const { symbol = 'btc', assetType, name, coinIcon } = { ...own, ...params };
  const assetClass = getAssetClassQueryTenant(assetType);
  const isCoin = assetClass === 'CRYPTO';
  return {
    symbol: isCoin ? symbol.toLowerCase() : assetClass === 'USST' ? symbol.toUpperCase() : symbol,
    assetType: isCoin ? 'CRYPTO' : assetType,
    isCoin,
    name,
    coinIcon,
  };
}
