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

/** Loads whether the user wants to unlock by finger or face. `null` means that they have not been asked yet. */
export async function loadBiometricChoice(): Promise<void> {
  const kind = await biometrics();
  const chosen = Storage.getItem<'TRUE' | 'FALSE'>('bioFlag') ?? null;
  mergeField('authReducer', 'authState', {
    isBioFlagEnabled: kind ? chosen : 'FALSE',
    tempBioFlag: false,
    ...(kind && { typeOfBiometric: kind === 'face' ? 2 : 1 }),
  });
}

/** Declines the offer to unlock by finger or face, which comes before the first PIN. */
export function handleSkipBiometric() {
  hapticFeedback('soft');
  choose('FALSE');
}

/** Accepts that offer. It takes effect with the PIN that the user types next, because the service needs it. */
export function handleAllowBiometric() {
  hapticFeedback('soft');
  mergeField('authReducer', 'authState', { tempBioFlag: true });
}

/** Stores the secret that the service gives for the PIN, or deletes it. Returns false when that has failed. */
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
    // some phones ask for a finger or face before they store the secret, and the user may decline
    choose('FALSE');
    return false;
  }
}

/** Turns the unlocking by finger or face on or off, which takes the PIN. False when that was refused. */
export const switchBiometrics = (isOn: boolean, pin: string, page?: PinCalls): Promise<boolean> =>
  change(isOn, prove('generateBiometric', { pin, disable: !isOn }, page));

/**
 * Turns on unlocking by finger or face for a user who has just unlocked with this PIN. They are in the app already, so
 * a failure is not shown.
 */
export const enrol = (pin: string): Promise<boolean> =>
  change(true, sendPinCall('generateBiometric', { pin, disable: false }));

/** Whether the answer means that the service no longer accepts the secret. */
const isLost = ({ err, errorfromserver }: RestEnvelope) =>
  ['CODE_INCORRECT_BIOMETRIC', 'CODE_MAX_RETRY_EXCEEDED'].includes(String(err)) ||
  errorfromserver?.errorCode === 403;

/**
 * Unlocks with the stored secret, which the device releases for a finger or face. When the service no longer takes it,
 * it is deleted and the user needs the PIN.
 */
export async function unlockByBiometrics(): Promise<void> {
  let secret: string | null;
  try {
    secret = await credentials.read('bioToken');
  } catch {
    // the user has not shown a finger or face, and can type the PIN instead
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
