import { biometrics } from '@/core/platform/biometrics';
import { hapticFeedback } from '@/core/platform/haptics';
import { credentials } from '@/core/storage/credentials';
import { Storage } from '@/core/storage/storage';
import { isSuccess, type RestEnvelope } from '@/data/rest/envelope';
import { sameSession } from '@/data/session/session';
import { mergeField } from '@/data/store/put';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { type PinCalls, sendPinCall } from '@/features/auth/requests';
import { whileChecking } from '@/features/shared/stepUp/usePinEntry';
import { prove, unlockWith } from './unlockWith';

/** Takes the user's answer, and keeps it on the device for the next start. */
function choose(isBioFlagEnabled: 'TRUE' | 'FALSE') {
  Storage.setItem('bioFlag', isBioFlagEnabled);
  mergeField('authReducer', 'authState', { isBioFlagEnabled, tempBioFlag: false });
}

/** Whether the user wants to unlock by finger or face: an open question until it was answered in this session. */
export async function loadBiometricChoice(): Promise<void> {
  const kind = await biometrics();
  const chosen = Storage.getItem<'TRUE' | 'FALSE'>('bioFlag') ?? null;
  mergeField('authReducer', 'authState', {
    isBioFlagEnabled: kind ? chosen : 'FALSE',
    tempBioFlag: false,
    ...(kind && { typeOfBiometric: kind === 'face' ? 2 : 1 }),
  });
}

/** The user declines before the first unlock. */
export function handleSkipBiometric() {
  hapticFeedback('soft');
  choose('FALSE');
}

/** The user accepts before the first unlock: its PIN then enrols the device. */
export function handleAllowBiometric() {
  hapticFeedback('soft');
  mergeField('authReducer', 'authState', { tempBioFlag: true });
}

/** Keeps what the service gives for the PIN, or forgets it. False when that did not come about. */
async function change(isOn: boolean, asked: Promise<RestEnvelope>): Promise<boolean> {
  const isStillOurs = sameSession();
  const answer = await asked;
  const secret = answer.data?.biometric_string;
  if (!isSuccess(answer) || !isStillOurs() || (isOn && !secret)) return false;
  try {
    if (isOn) await credentials.write('bioToken', secret);
    else await credentials.remove('bioToken');
    choose(isOn ? 'TRUE' : 'FALSE');
    return true;
  } catch {
    // some phones ask for the finger before they keep it, and the user may decline
    choose('FALSE');
    return false;
  }
}

/** Turns the unlocking by finger or face on or off, which takes the PIN. False when that was refused. */
export const switchBiometrics = (isOn: boolean, pin: string, page?: PinCalls): Promise<boolean> =>
  change(isOn, prove('generateBiometric', { pin, disable: !isOn }, page));

/** Turns it on for a user who has just unlocked by that PIN. They are in, so nobody tells them of a failure. */
export const enrol = (pin: string): Promise<boolean> =>
  change(true, sendPinCall('generateBiometric', { pin, disable: false }));

/** Whether the service takes the secret no more. */
const isLost = ({ err, errorfromserver }: RestEnvelope) =>
  ['CODE_INCORRECT_BIOMETRIC', 'CODE_MAX_RETRY_EXCEEDED'].includes(String(err)) ||
  errorfromserver?.errorCode === 403;

/** Unlocks with what stands for the PIN, which takes finger or face. When it is worth nothing, the PIN remains. */
export async function unlockByBiometrics(): Promise<void> {
  let secret: string | null;
  try {
    secret = await credentials.read('bioToken');
  } catch {
    // the user prefers the PIN today
    return;
  }
  await whileChecking(async () => {
    const answer = secret && (await unlockWith('biometric_string', secret));
    if (answer && !isLost(answer)) return;
    if (!secret) showNotificationToast('error', 'Please use your PIN.', true);
    choose('FALSE');
    await credentials.remove('bioToken');
  });
}
