export { DepositForm as depositForm } from './DepositForm';
export { TransferDetails as bankDetails } from './TransferDetails';
export { UsDepositForm as usDepositForm } from './UsDepositForm';
