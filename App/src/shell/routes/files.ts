import type { LateFile } from '@/core/lateFile';
import type { SignInState } from '@/data/session/signInState';
import { screensOf } from './LateScreen';

/** The screens of each area, in a file of their own. */
export const auth = screensOf(() => import('@/features/auth/screens'));
export const market = screensOf(() => import('@/features/market/screens'));
export const portfolio = screensOf(() => import('@/features/portfolio/screens'));
export const shared = screensOf(() => import('@/features/shared/screens'));
export const trading = screensOf(() => import('@/features/trading/screens'));
export const webpage = screensOf(() => import('@/shell/webpage/GenericWebView'));
export const gallery = __DEV__ ? screensOf(() => import('@/shell/gallery/Gallery')) : undefined;

/** What the user probably opens next. */
const next: Readonly<Record<SignInState, readonly LateFile<object>[]>> = {
  signedOut: [auth.file],
  newUser: [auth.file],
  locked: [auth.file],
  signedIn: [webpage.file, shared.file],
};

/** Fetches it in the background. What does not come is asked for again when it is opened. */
export const fetchNext = (state: SignInState) => Promise.allSettled(next[state].map((file) => file.fetch()));
