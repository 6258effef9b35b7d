import type { LateFile } from '@/core/lateFile';
import type { SignInState } from '@/core/navigation/routes';
import { screen as auth } from '@/features/auth/routes';
import { screen as shared } from '@/features/shared/stepUp/routes';
import { patternLibrary } from '@/sdui/kit/patterns';
import { screensOf } from '@/sdui/page/LateScreen';

export const webpage = screensOf(() => import('@/shell/webpage/GenericWebView'));
export const gallery = __DEV__ ? screensOf(() => import('@/shell/gallery/Gallery')) : undefined;

/** The files that the user will probably need next. */
const next: Readonly<Record<SignInState, readonly LateFile<object>[]>> = {
  signedOut: [auth.file],
  newUser: [auth.file],
  locked: [auth.file],
  signedIn: [webpage.file, shared.file],
};

/**
 * Fetches them in the background, and what tests the patterns of fields, which any page may have. A file that fails is
 * fetched again when it is needed.
 */
export const fetchNext = (state: SignInState) =>
  Promise.allSettled([...next[state], patternLibrary].map((file) => file.fetch()));
