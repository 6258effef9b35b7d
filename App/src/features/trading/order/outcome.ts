import type { OrderRecord } from './following';

/** "slow" is pending as well, but for hours or days. */
export type Outcome = 'success' | 'pending' | 'slow' | 'failure';

const OPEN = ['PENDING', 'PROGRESS'];
const OVER = ['SUCCESS', 'FAILED'];

/**
 * The result of an order. Without a clear answer it counts as pending, because a user who reads of a failure would
 * order again.
 */
export function orderOutcome(order: OrderRecord, page?: string): Outcome {
  const { status, order_status, orderStatus, tradeType } = order;
  const isFund = page?.startsWith('MutualFundTradeFeedback');
  const isRealTime = !isFund && tradeType === 'REALTIME';
  const told = isFund
    ? orderStatus
    : isRealTime
      ? (order_status ?? (OVER.includes(status as string) && status))
      : status;
  if (!told || OPEN.includes(told as string)) return isRealTime ? 'pending' : 'slow';
  if (isFund) return told === 'FAILED' ? 'failure' : 'success';
  return told === 'SUCCESS' ? 'success' : 'failure';
}

/** Whether it may have changed what the user holds. */
export const isTraded = ({ status, orderStatus }: OrderRecord): boolean =>
  status ? status === 'SUCCESS' || status === 'PENDING' : orderStatus !== 'FAILED';
