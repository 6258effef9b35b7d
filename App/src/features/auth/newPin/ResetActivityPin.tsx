import { useFlow } from '@/core/navigation/flow';
import { navigate } from '@/core/navigation/navigation';
import type { ScreenProps } from '@/core/navigation/routes';
import { ticket } from '@/core/navigation/ticket';
import { PinPage } from '@/features/shared/stepUp/PinPage';

declare module '@/core/navigation/routes' {
  interface Routes {
    RESET_ACTIVITY_PIN: { secureActionUUID?: string };
  }
}
declare module '@/core/navigation/ticket' {
  interface Tickets {
    resetPin: { pin: string; secureActionUUID: string };
  }
}

/** The page where a user who has forgotten the PIN chooses a new one, after an identity check. */
export function ResetActivityPin({ route: { params = {} } }: ScreenProps<'RESET_ACTIVITY_PIN'>) {
  useFlow('newPin');
  const { secureActionUUID = '' } = params;
  return (
    <PinPage
      heading="Choose a 4 digit PIN"
      text="This PIN will be used as a security measure to prevent unauthorized access."
      hasBack
      onPin={(pin) => navigate('RESET_ACTIVITY_VERIFY_PIN', ticket('resetPin', { pin, secureActionUUID }))}
    />
  );
}
