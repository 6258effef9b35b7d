import { goBack } from '@/core/navigation/navigation';
import { authState } from '@/data/session/session';
import { ServerPinPage } from '@/features/auth/ServerPinPage';
import { switchBiometrics } from './biometrics';

/** Confirms by the PIN that unlocking by finger or face is turned on, or off when it is on. */
export const BioPinComponent = () => (
  <ServerPinPage
    onPin={async (pin, calls) => {
      const isOn = authState().isBioFlagEnabled === 'TRUE';
      if (await switchBiometrics(!isOn, pin, calls)) goBack();
    }}
  />
);
