export { BankTransferPage } from './BankTransferPage';
export { DepositPage } from './DepositPage';
export { GatewayPage } from './GatewayPage';
