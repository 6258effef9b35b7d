import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';

/** Screens whose code is in a file of its own: a browser loads it when it first shows one of them. */
export const screen = screensOf(() => import('./screens'));

export const routes: readonly RouteRow[] = [
  { name: 'SECURE_ACTION_VERIFY_EMAIL', title: 'Check your emails', getComponent: screen('SecureActionEmail'), when: 'always', isClosedToLinks: true },
  { name: 'SECURE_ACTION_VERIFY_MOBILE', title: 'Enter OTP', getComponent: screen('SecureActionMobile'), when: 'always', isClosedToLinks: true },
  { name: 'SECURE_ACTION_VERIFY_PIN', title: 'Enter your PIN', getComponent: screen('SecureActionPin'), when: 'always', isClosedToLinks: true },
];
