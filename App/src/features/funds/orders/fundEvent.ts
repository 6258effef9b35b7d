import type { AnyRecord } from '@/core/records';
import { log } from '@/features/funds/account/log';
import type { FundFacts } from './props';

/** Logs what the user does with an order for a fund, in the analytics of mutual funds. */
export const logFundEvent = (name: string, fund: Partial<FundFacts>, more: AnyRecord = {}) =>
  log(name, {
    assetType: fund.category,
    assetCap: fund.subCategory,
    assetName: fund.schemeName,
    ...more,
  });

export const tradeType = (type: unknown) => (type === 'SIP' ? 'SIP' : 'One time');
