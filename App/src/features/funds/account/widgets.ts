export { BankForm as mfbankForm } from './BankForm';
export { DetailsForm as mfAddionalForm } from './DetailsForm';
