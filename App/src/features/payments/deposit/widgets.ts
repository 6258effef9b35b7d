export { DepositForm as depositForm } from './DepositForm';
// not the user's account, but the one that they send money to
export { TransferDetails as bankDetails } from './TransferDetails';
export { UsDepositForm as usDepositForm } from './UsDepositForm';
