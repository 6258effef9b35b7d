export { BankTransferPage } from './BankTransferPage';
export { DepositPage } from './DepositPage';
export { PaymentWaysPage } from './PaymentWaysPage';
