export { LoadingPage } from './LoadingPage';
export { PaymentWays } from './PaymentWays';
