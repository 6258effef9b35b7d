import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'EMAIL', title: 'Your e-mail address', getComponent: screen('EmailVerification') },
  { name: 'KYC_OTP', title: 'Verify your e-mail address', getComponent: screen('KYCOtpVerification'), isClosedToLinks: true, reopensAs: 'EMAIL' },
  { name: 'KYC_FEEDBACK', title: 'E-mail address verified', getComponent: screen('KYCFeedback'), isClosedToLinks: true, reopensAs: 'KYC_MAIN' },
];
