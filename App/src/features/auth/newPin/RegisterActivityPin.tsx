import { useEffect } from 'react';
import { navigate } from '@/core/navigation/navigation';
import { ticket } from '@/core/navigation/ticket';
import { logEvent } from '@/core/telemetry/log';
import { ServerPinPage } from '@/features/auth/ServerPinPage';
import { loadExperiments } from '@/features/auth/unlock/warmUp';

declare module '@/core/navigation/ticket' {
  interface Tickets {
    /** A new PIN that is to be typed a second time. */
    newPin: string;
  }
}

/** The page on which a new user chooses a PIN. */
export function RegisterActivityPin() {
  useEffect(() => {
    // a failure needs no handling: pages work without the experiments, and the client reports it
    loadExperiments().catch(() => {});
  }, []);
  return (
    <ServerPinPage
      type="REGISTER_ACTIVITY_PIN"
      onPin={(pin) => {
        logEvent({ component_name: 'Login PIN entered', event_name: 'successfully' });
        navigate('REGISTER_ACTIVITY_VERIFY_PIN', ticket('newPin', pin));
      }}
    />
  );
}
