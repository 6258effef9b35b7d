import { leaveFlow, useFlow } from '@/core/navigation/flow';

const FLOW = 'staking';

/** Makes a page part of the staking flow. The flow may also begin there. */
export const useStakingFlow = () => useFlow(FLOW);

/** Back to where the user began: what they have locked is not to be confirmed again. */
export const leaveStaking = () => leaveFlow(FLOW);
