import type { AnyRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';

const logFor = (assetClass: string) => (name: string, properties?: AnyRecord) =>
  logService({ name, tenant: 'mutual_fund', allProperties: { assetClass, ...properties } });

/** Events of mutual funds. */
export const log = logFor('Mutual Funds');
/** Events about the bank account. In analytics they have always had another name for the asset class. */
export const logBank = logFor('MUTUAL_FUNDS');
