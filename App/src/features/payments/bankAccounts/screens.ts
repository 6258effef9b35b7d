export { BankDetailsPage } from './BankDetailsPage';
