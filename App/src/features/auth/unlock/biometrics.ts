import type { ActionDescriptor } from '@/core/layout';
import { biometrics, confirmByBiometrics } from '@/core/platform/biometrics';
import { hapticFeedback } from '@/core/platform/haptics';
import { credentials } from '@/core/storage/credentials';
import { Storage } from '@/core/storage/storage';
import { logEvent } from '@/core/telemetry/log';
import type { ApiCallData } from '@/data/rest/envelope';
import { type AuthState, setBioFlag, setTempBioFlag } from '@/data/store/authReducer';
import { store } from '@/data/store/store';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { isSuccess } from '@/features/auth/signIn/requests';
import { whileChecking } from '@/features/shared/stepUp/usePinEntry';
import { prove, signInService, unlockWith } from './unlockWith';

const choose = (bioFlag: AuthState['isBioFlagEnabled']) => store.dispatch(setBioFlag({ bioFlag }));

/** Whether the user wants to unlock by finger or face: an open question until it was answered in this session. */
export async function loadBiometricChoice(): Promise<void> {
  const kind = await biometrics();
  const chosen = Storage.getItem<'TRUE' | 'FALSE'>('bioFlag') ?? null;
  const typeOfBiometric = kind && (kind === 'face' ? 2 : 1);
  store.dispatch(setBioFlag({ bioFlag: kind ? chosen : 'FALSE', typeOfBiometric }));
}

/** The user declines before the first unlock. */
export function handleSkipBiometric({ params }: ActionDescriptor) {
  hapticFeedback('soft');
  choose('FALSE');
  logEvent(params?.eventDetails);
}

/** The user accepts before the first unlock: its PIN then enrols the device. */
export function handleAllowBiometric({ params }: ActionDescriptor) {
  hapticFeedback('soft');
  store.dispatch(setTempBioFlag({ tempBioFlag: true }));
  logEvent(params?.eventDetails);
}

/** Turns the unlocking by finger or face on or off, which takes the PIN. False when that was refused. */
export async function switchBiometrics(
  isOn: boolean,
  pin: string,
  call: ApiCallData = signInService('generate/biometric'),
): Promise<boolean> {
  const answer = await prove(call, { pin, disable: !isOn });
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
    const secret = await credentials.read('bioToken');
    const answer =
      secret && (await unlockWith(signInService('verify/biometric'), 'biometric_string', secret));
    if (answer && !LOST.includes(String(answer.err))) return;
    if (!secret) showNotificationToast('error', 'Please use your PIN.', true);
    choose('FALSE');
    await credentials.remove('bioToken');
  });
}
