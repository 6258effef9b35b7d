export { EmailOtpVerification as emailOtpVerification } from './EmailOtpVerification';
