export { ProcessingTime as processingTimeText } from './ProcessingTime';
export { WithdrawalInput as withdrawalInput } from './WithdrawalInput';
export { WithdrawButton as withdrawButton } from './WithdrawButton';
