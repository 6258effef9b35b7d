import type { AnyRecord } from '@/core/records';

export interface AssetParams {
  /** Of a coin in small letters, as in `allCoins`. */
  symbol?: string;
  assetType?: string;
  /** Whoever leads here may know these already. */
  name?: string;
  coinIcon?: string;
  /** The backend leads back here because an order did not go through, and `msg` says why. */
  stopRealTimeFLow?: unknown;
  msg?: string;
  /** Only links have it. */
  navigation?: string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    ASSET: AssetParams & AnyRecord;
  }
}
