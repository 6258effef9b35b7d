export { ConfirmBankDetails as usConfirmBankDetails } from './ConfirmBankDetails';
export { FeedbackLoop as usStockFeedbackLoop } from './FeedbackLoop';
export {
  BeneficiaryCopyHeader as usBeneficiaryCopyHeader,
  BeneficiaryRow as usStockBeneficiaryRow,
  TransferDetailRow as usStockTransferDetailRow,
  ViewInstructionButton as viewInstructionButton,
} from './transferDetails';
