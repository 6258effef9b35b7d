export { CodePage as KYCOtpVerification } from './CodePage';
export { EmailVerification } from './EmailVerification';
export { VerifiedPage as KYCFeedback } from './VerifiedPage';
