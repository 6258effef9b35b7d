export { Proceed } from './Proceed';
export { AccountNotOpened, AccountOpened } from './results';
export { AdditionalDetails, FundBankAccount } from './steps';
