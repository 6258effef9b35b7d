import type { JsonRecord } from '@/core/layout';

interface MarketHealth {
  gainers: JsonRecord;
  losers: JsonRecord;
}

export const market = {
  /** The app writes nothing here, but layouts may read the path. */
  marketHealth: { gainers: {}, losers: {} } as MarketHealth,
  /** The category that the market tabs are asked to open; empty once they did. */
  categoryKey: '',
};
