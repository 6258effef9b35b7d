import { navigate } from '@/core/navigation/navigation';
import { ticket } from '@/core/navigation/ticket';
import { ServerPinPage } from '@/features/auth/ServerPinPage';

declare module '@/core/navigation/ticket' {
  interface Tickets {
    /** A new PIN that is to be typed a second time. */
    newPin: string;
  }
}

/** Where a new user chooses a PIN. */
export const RegisterActivityPin = () => (
  <ServerPinPage
    type="REGISTER_ACTIVITY_PIN"
    onPin={(pin) => navigate('REGISTER_ACTIVITY_VERIFY_PIN', ticket('newPin', pin))}
  />
);
