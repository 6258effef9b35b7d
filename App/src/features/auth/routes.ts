/*
 * Lists the sign-in and PIN screens for the navigation. The phone, OTP and unlock pages are
 * imported directly, while the others come through `screen`, which loads `./screens` on demand. A
 * name given to `screen` has to match an export there.
 */
import type { RouteRow } from '@/core/navigation/routes';
import { screensOf } from '@/sdui/page/LateScreen';
import { OTP } from './signIn/OTP';
import { Phone } from './signIn/Phone';
import { LoginPin } from './unlock/LoginPin';

/** Screens whose code is in a file of its own: a browser loads it when it first shows one of them. */
export const screen = screensOf(() => import('./screens'));

/**
 * The names are also used as plain strings elsewhere: `awaitedOtp.ts` compares the current route
 * with 'OTP' and navigates to it. Rename them together. Each value of `first` stands on one row
 * only.
 */
export const routes: readonly RouteRow[] = [
  { name: 'PHONE', title: 'Sign in', getComponent: () => Phone, when: 'signedOut', first: 'signedOut' },
  { name: 'OTP', title: 'Enter OTP', getComponent: () => OTP, when: 'signedOut' },
  { name: 'LoginPin', title: 'Enter your PIN', getComponent: () => LoginPin, when: 'locked', first: 'locked' },
  { name: 'REGISTER_ACTIVITY_PIN', title: 'Choose a PIN', getComponent: screen('RegisterActivityPin'), when: 'always', isClosedToLinks: true, first: 'newUser' },
  { name: 'REGISTER_ACTIVITY_VERIFY_PIN', title: 'Confirm your PIN', getComponent: screen('RegisterActivityVerifyPin'), when: 'always', isClosedToLinks: true },
  { name: 'RESET_ACTIVITY_PIN', title: 'Choose a new PIN', getComponent: screen('ResetActivityPin'), when: 'always', isClosedToLinks: true },
  { name: 'RESET_ACTIVITY_VERIFY_PIN', title: 'Confirm your new PIN', getComponent: screen('ResetActivityVerifyPin'), when: 'always', isClosedToLinks: true },
  { name: 'BIO_PERM', title: 'Biometric unlock', getComponent: screen('BioPinComponent'), when: 'always', isClosedToLinks: true },
];
