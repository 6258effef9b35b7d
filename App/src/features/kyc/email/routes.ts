import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'EMAIL', title: 'Your email address', getComponent: screen('EmailVerification') },
  { name: 'KYC_OTP', title: 'Verify your email address', getComponent: screen('KYCOtpVerification'), isClosedToLinks: true, reopensAs: 'EMAIL' },
  { name: 'KYC_FEEDBACK', title: 'Email address verified', getComponent: screen('KYCFeedback'), isClosedToLinks: true, reopensAs: 'KYC_MAIN' },
];
