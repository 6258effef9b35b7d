import { useEffect } from 'react';
import { useTicket } from '@/core/navigation/ticket';
import { put } from '@/data/store/put';
import { useStore } from '@/data/store/useStore';
import { PinPage } from '@/features/shared/stepUp/PinPage';
import { updatePin } from './updatePin';

const MISMATCH = 'PIN entered does not match! Please re-enter the same PIN on both the screens.';
const say = (error: string) => put('authReducer', { forgotPinError: error });

/** The page where the user types the new PIN again. If both are the same, the PIN is set and the app opens. */
export function ResetActivityVerifyPin() {
  const chosen = useTicket('resetPin');
  const number = useStore(({ phoneNumber }) => phoneNumber.phoneNumber);
  const error = useStore(({ authReducer }) => authReducer.forgotPinError);
  useEffect(() => {
    if (!error) return undefined;
    const timer = setTimeout(say, 3000, '');
    return () => clearTimeout(timer);
  }, [error]);
  return (
    <PinPage
      heading="Confirm 4 digit PIN"
      text="This PIN will be used as a security measure to prevent unauthorized access."
      hasBack
      error={error}
      onPin={(pin) => (pin === chosen?.pin ? updatePin(number, pin, chosen.secureActionUUID) : say(MISMATCH))}
    />
  );
}
