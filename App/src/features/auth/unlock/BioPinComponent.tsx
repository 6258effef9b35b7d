import { goBack } from '@/core/navigation/navigation';
import { authState } from '@/data/session/session';
import { ServerPinPage } from '@/features/auth/ServerPinPage';
import { switchBiometrics } from './biometrics';

/** Asks for the PIN, and then turns unlocking by finger or face on, or off if it is on. */
export const BioPinComponent = () => (
  <ServerPinPage
    onPin={async (pin, calls) => {
      const isOn = authState().isBioFlagEnabled === 'TRUE';
      if (await switchBiometrics(!isOn, pin, calls)) goBack();
    }}
  />
);
