import { leaveFlow, useFlow } from '@/core/navigation/flow';
import { openPlace } from '@/features/shared/outcome/placesToLook';

const FLOW = 'sending';

/** Makes a page part of the flow in which coins are sent. */
export const useSendingFlow = () => useFlow(FLOW);

/** Leads back to where the user began, past the form, whose coins are on their way. */
export const leaveSending = () => leaveFlow(FLOW);

/** The history of the orders, because most transfers are done at once. */
export const transfersOf = (symbol: string) => ({
  page: 'ORDERS',
  params: { symbol, activeTab: 'history' },
  words: 'your orders',
});

export function showTransfers(currency: string) {
  leaveSending();
  return openPlace(transfersOf(currency));
}
