import { calculatedENV } from '@/core/config/settings';
import type { Action } from '@/core/layout';
import {
  chooseGoogleAccount,
  forgetGoogleAccount,
  type GoogleAccount,
} from '@/core/platform/vendors/googleAccount';
import { type AnyRecord, readPath } from '@/core/records';
import { handleError, isOver } from '@/core/telemetry/errors';
import { logService } from '@/core/telemetry/log';
import { forThisUser } from '@/data/graphql/ask';
import { onSession } from '@/data/session/events';
import { setEntries } from '@/data/store/entries';
import { showErrorToast } from '@/design-system/sheets/messages';
import type { CallbackRequest } from '@/sdui/kit/callBack';
import { thisScreen } from '@/sdui/kit/thisScreen';

interface Target {
  /** Entries with their new values. */
  stateKeyToUpdate?: AnyRecord;
  /** The entry of the field that takes the address. */
  emailIdUpdateKey?: string;
}

/** Whether there is an account to forget. */
let hasAccount = false;
onSession('ended', () => {
  hasAccount = false;
});

const fill = ({ stateKeyToUpdate, emailIdUpdateKey }: Target, email: string) =>
  setEntries({
    ...stateKeyToUpdate,
    ...(emailIdUpdateKey && { [emailIdUpdateKey]: { error: '', value: email } }),
    verifiedEmailId: email,
  });

const tell = (message: string) => showErrorToast({ type: 'error', message, showIcon: true });

function report(name: string, error: unknown) {
  handleError(error);
  logService({ name, allProperties: { error: String(error) } });
}

/** Takes the email address of a Google account that the user chooses. */
export const handleGoogleEmailVerification: Action<Target & { callback?: CallbackRequest }> = async (
  { params },
  reported,
) => {
  const screen = thisScreen();
  let chosen: GoogleAccount | undefined;
  let reason: unknown;
  try {
    const ids = {
      web: calculatedENV('GOOGLE_WEB_CLIENT_ID'),
      ios: calculatedENV('GOOGLE_IOS_CLIENT_ID'),
    };
    chosen = await forThisUser()(chooseGoogleAccount(ids));
  } catch (error) {
    if (isOver(error)) return;
    reason = readPath(error, 'msg');
    report('Gmail Signing in failed', error);
  }
  const email = chosen?.user.email;
  if (!email) {
    logService({ name: 'Gmail ID verification cancelled' });
    tell(String(reason ?? 'Email ID not verified.'));
    return;
  }
  hasAccount = true;
  fill(params, email);
  logService({ name: 'Gmail ID verified successfully', allProperties: { verifiedEmailId: email } });
  if (params.callback) screen.callBack(params.callback, reported);
};

/** Takes the address back, so that the user can enter another one. */
export const handleGoogleSignOut: Action<Target> = async ({ params }) => {
  try {
    if (hasAccount) await forgetGoogleAccount();
  } catch (error) {
    report('Gmail Signing out failed', error);
    tell('Something went wrong while signing out.');
    return;
  }
  hasAccount = false;
  fill(params, '');
  logService({ name: 'Gmail Signed out successfully' });
};
