import { leaveFlow, useFlow } from '@/core/navigation/flow';
import { navigate } from '@/core/navigation/navigation';

const FLOW = 'sending';

/** Makes a page part of the flow in which coins are sent. */
export const useSendingFlow = () => useFlow(FLOW);

/** Leads back to where the user began, past the form, whose coins are on their way. */
export const leaveSending = () => leaveFlow(FLOW);

/** Opens the history of the orders, because most transfers are done at once. */
export function showTransfers(currency: string) {
  leaveSending();
  navigate('ORDERS', { symbol: currency, activeTab: 'history' });
}
