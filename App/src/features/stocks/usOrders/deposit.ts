import type { AnyRecord } from '@/core/records';

/** The parameters of the deposit page, for the dollars that an order lacks. */
export const depositOf = (order: AnyRecord | undefined, depositAmount: number | undefined) => ({
  ...order,
  asset: 'USST',
  depositAmount,
  isDeposit: true,
  headerTitle: 'Deposit USD',
});
