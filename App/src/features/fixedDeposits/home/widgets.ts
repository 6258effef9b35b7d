export { DepositHome as fdHome } from './DepositHome';
export { InterestCalculator as fdInterestCalculator } from './InterestCalculator';
