export { KYCOtpVerification } from './CodePage';
export { EmailVerification } from './EmailVerification';
export { BankFeedback, KYCFeedback } from './Feedback';
