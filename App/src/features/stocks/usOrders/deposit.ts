import type { AnyRecord } from '@/core/records';

/** What opens the deposit of the dollars that an order lacks. */
export const depositOf = (order: AnyRecord | undefined, depositAmount: number | undefined) => ({
  ...order,
  asset: 'USST',
  depositAmount,
  isDeposit: true,
  headerTitle: 'Deposit USD',
});
