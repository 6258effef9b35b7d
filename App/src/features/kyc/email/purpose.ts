import type { AnyRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';

export interface Purpose {
  /** "MF" for a user who is opening an account for mutual funds, and continues with that afterwards. */
  previousPage?: string;
}

export const isForFunds = ({ previousPage }: Purpose) => previousPage === 'MF';

/** The analytics of funds have events of their own for what happens here. */
export function logForFunds(
  purpose: Purpose,
  name: string,
  allProperties: AnyRecord = { assetClass: 'MUTUAL_FUNDS' },
) {
  if (isForFunds(purpose)) logService({ name, tenant: 'MUTUAL_FUNDS', allProperties });
}
