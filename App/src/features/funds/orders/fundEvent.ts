import type { AnyRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import type { FundFacts } from './props';

/** Logs what the user does with an order for a fund, in the analytics of mutual funds. */
export const logFundEvent = (name: string, fund: Partial<FundFacts>, more: AnyRecord = {}) =>
  logService({
    name,
    tenant: 'mutual_fund',
    allProperties: {
      assetClass: 'Mutual Funds',
      assetType: fund.category,
      assetCap: fund.subCategory,
      assetName: fund.schemeName,
      ...more,
    },
  });

export const tradeType = (type: unknown) => (type === 'SIP' ? 'SIP' : 'One time');
