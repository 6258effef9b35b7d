export { Countdown as upiDepositLoader } from './Countdown';
export { UpiIdForm as upiIdVerificationForm } from './UpiIdForm';
export { UpiIdList as upiSelectionCard } from './UpiIdList';
export { UpiSheet as upiBottomSheet } from './UpiSheet';
