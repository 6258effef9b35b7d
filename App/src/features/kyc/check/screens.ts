export { ChoicePage as DigioKyc } from './ChoicePage';
export { AdditionalDetails, DocumentChoice, DocumentGuide } from './guides';
export { ExpressStatusPage as DigioKYCStatus, StatusPage as KYC } from './StatusPage';
