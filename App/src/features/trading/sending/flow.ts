import { leaveFlow, useFlow } from '@/core/navigation/flow';
import { navigate } from '@/core/navigation/navigation';

const FLOW = 'sending';

/** A page on the way of coins out of the app. */
export const useSendingFlow = () => useFlow(FLOW);

/** Back to where the user began: nothing leads to a form whose coins are on their way. */
export const leaveSending = () => leaveFlow(FLOW);

/** To the orders, where most transfers are over at once. */
export function showTransfers(currency: string) {
  leaveSending();
  navigate('ORDERS', { symbol: currency, activeTab: 'history' });
}
