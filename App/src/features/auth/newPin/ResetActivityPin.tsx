import { useRoute } from '@react-navigation/native';
import { useFlow } from '@/core/navigation/flow';
import { navigate } from '@/core/navigation/navigation';
import { ticket } from '@/core/navigation/ticket';
import { PinPage } from '@/features/shared/stepUp/PinPage';

declare module '@/core/navigation/ticket' {
  interface Tickets {
    resetPin: { pin: string; secureActionUUID: string };
  }
}

/** The page where a user who has forgotten the PIN chooses a new one, after an identity check. */
export function ResetActivityPin() {
  useFlow('newPin');
  const { secureActionUUID = '' } = (useRoute().params ?? {}) as { secureActionUUID?: string };
  return (
    <PinPage
      heading="Choose a 4 digit PIN"
      text="This PIN will be used as a security measure to prevent unauthorized access."
      hasBack
      onPin={(pin) => navigate('RESET_ACTIVITY_VERIFY_PIN', ticket('resetPin', { pin, secureActionUUID }))}
    />
  );
}
