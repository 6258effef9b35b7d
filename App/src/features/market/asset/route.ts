import { getAssetClassQueryTenant } from '@/core/config/assetClasses';
import type { AnyRecord } from '@/core/records';

export interface AssetParams {
  symbol?: string;
  assetType?: string;
  /** Whoever leads here may know these already. */
  name?: string;
  coinIcon?: string;
  /** The backend leads back here because an order did not go through, and `msg` says why. */
  stopRealTimeFLow?: unknown;
  msg?: string;
  /** Only what comes from outside the app has it. */
  navigation?: string;
  /** Where a push message has its parameters. */
  params?: AssetParams;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    ASSET: AssetParams & AnyRecord;
  }
}

/** Which asset a route names. Links write coins and asset classes in capitals or not. */
export function assetIn({ params, ...own }: AssetParams = {}) {
  const { symbol = 'btc', assetType, name, coinIcon } = { ...own, ...params };
  const isCoin = getAssetClassQueryTenant(assetType) === 'CRYPTO';
  return {
    symbol: isCoin ? symbol.toLowerCase() : symbol,
    assetType: isCoin ? 'CRYPTO' : assetType,
    isCoin,
    name,
    coinIcon,
  };
}
