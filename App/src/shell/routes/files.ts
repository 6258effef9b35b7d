import type { LateFile } from '@/core/lateFile';
import type { SignInState } from '@/core/navigation/routes';
import { screen as auth } from '@/features/auth/routes';
import { screen as shared } from '@/features/shared/stepUp/routes';
import { screensOf } from '@/sdui/page/LateScreen';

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
