export { Rewards } from './Rewards';
export { RewardTerms } from './RewardTerms';
