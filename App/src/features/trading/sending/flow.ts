import { leaveFlow, useFlow } from '@/core/navigation/flow';

const FLOW = 'sending';

/** A page on the way of coins out of the app. */
export const useSendingFlow = () => useFlow(FLOW);

/** Back to where the user began: nothing leads to a form whose coins are on their way. */
export const leaveSending = () => leaveFlow(FLOW);
