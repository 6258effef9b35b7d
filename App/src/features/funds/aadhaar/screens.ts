export { FundAadhaarPage } from './FundAadhaarPage';
export { SignPage } from './SignPage';
