export { FinancialDetails } from './FinancialDetails';
export { LegalDetails } from './LegalDetails';
export { PersonalDetails } from './PersonalDetails';
export { UsStockTerms } from './UsStockTerms';
