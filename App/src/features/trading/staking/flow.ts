import { leaveFlow, useFlow } from '@/core/navigation/flow';

const FLOW = 'staking';

/** A page on the way of a stake, which may begin with it. */
export const useStakingFlow = () => useFlow(FLOW);

/** Back to where the user began: what he has locked is not to be confirmed again. */
export const leaveStaking = () => leaveFlow(FLOW);
