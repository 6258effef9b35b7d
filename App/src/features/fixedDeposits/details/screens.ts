export { BankPage } from './BankPage';
export { ApplicantPage, NomineePage } from './pages';
