export { DigioKyc } from './ChoicePage';
export { AdditionalDetails, DocumentChoice, DocumentGuide } from './guides';
export { DigioKYCStatus, KYC } from './StatusPage';
