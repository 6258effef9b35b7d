export { BankDetailsForm as bankDetailsForm } from './BankDetailsForm';
