import type { OrderRecord } from './following';

/** "slow" is on its way as well, but takes hours or days. */
export type Outcome = 'success' | 'pending' | 'slow' | 'failure';

const OPEN = ['PENDING', 'PROGRESS'];

/** What has come of an order. What nobody has told is pending: whoever reads of a failure orders once more. */
export function orderOutcome(order: OrderRecord, page?: string): Outcome {
  const { status, order_status, orderStatus, tradeType } = order;
  const isFund = page?.startsWith('MutualFundTradeFeedback');
  const isRealTime = !isFund && tradeType === 'REALTIME';
  const told = isFund ? orderStatus : isRealTime ? (order_status ?? (status === 'FAILED' && status)) : status;
  if (!told || OPEN.includes(told as string)) return isRealTime ? 'pending' : 'slow';
  if (isFund) return told === 'FAILED' ? 'failure' : 'success';
  return told === 'SUCCESS' ? 'success' : 'failure';
}

/** Whether it may have changed what the user holds. */
export const isTraded = ({ status, orderStatus }: OrderRecord): boolean =>
  status ? status === 'SUCCESS' || status === 'PENDING' : orderStatus !== 'FAILED';
