export { BankDetailsPage } from './BankDetailsPage';
export { BankFeedback } from './BankFeedback';
