import { useTicket } from '@/core/navigation/ticket';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { ServerPinPage } from '@/features/auth/ServerPinPage';
import { unlockWith } from '@/features/auth/unlock/unlockWith';

/** The page on which a new user types the chosen PIN again. Then the app opens. */
export function RegisterActivityVerifyPin() {
  const chosen = useTicket('newPin');
  return (
    <ServerPinPage
      type="REGISTER_ACTIVITY_VERIFY_PIN"
      onPin={(pin, calls) => {
        if (pin !== chosen)
          return showNotificationToast('error', 'PIN does not match! Please try again.', true);
        return unlockWith('pin', pin, calls);
      }}
    />
  );
}
