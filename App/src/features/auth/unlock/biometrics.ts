import { biometrics, confirmByBiometrics } from '@/core/platform/biometrics';
import { hapticFeedback } from '@/core/platform/haptics';
import { credentials } from '@/core/storage/credentials';
import { Storage } from '@/core/storage/storage';
import { attempt } from '@/core/telemetry/attempt';
import { isSuccess } from '@/data/rest/envelope';
import { mergeField } from '@/data/store/put';
import { showNotificationToast } from '@/design-system/sheets/messages';
import type { PinCalls } from '@/features/auth/requests';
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

/** Turns the unlocking by finger or face on or off, which takes the PIN. False when that was refused. */
export async function switchBiometrics(isOn: boolean, pin: string, page?: PinCalls): Promise<boolean> {
  const answer = await prove('generateBiometric', { pin, disable: !isOn }, page);
  const secret = answer.data?.biometric_string;
  if (!isSuccess(answer) || (isOn && !secret)) return false;
  if (isOn) await credentials.write('bioToken', secret);
  else await credentials.remove('bioToken');
  choose(isOn ? 'TRUE' : 'FALSE');
  return true;
}

const LOST = ['CODE_INCORRECT_BIOMETRIC', 'CODE_MAX_RETRY_EXCEEDED'];

/** Asks for finger or face, and unlocks with what stands for the PIN. When that is worth nothing, the PIN remains. */
export async function unlockByBiometrics(): Promise<void> {
  if (!(await confirmByBiometrics('Unlock Orvanta', 'Use Pin'))) return;
  await whileChecking(async () => {
    // an entry that was made for other fingers or another face cannot be read any more
    const secret = await attempt(() => credentials.read('bioToken'));
    const answer = secret && (await unlockWith('biometric_string', secret));
    if (answer && !LOST.includes(String(answer.err))) return;
    if (!secret) showNotificationToast('error', 'Please use your PIN.', true);
    choose('FALSE');
    await credentials.remove('bioToken');
  });
}
