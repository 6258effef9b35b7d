export { ManageStaking as manageStaking } from './ManageStaking';
export { OnBoardingHeader as onBoardingHeader } from './OnBoardingHeader';
export { StakingBuyForm as stakingBuyForm } from './StakingBuyForm';
