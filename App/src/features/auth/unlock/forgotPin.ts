import type { ActionDescriptor } from '@/core/layout';
import { logEvent } from '@/core/telemetry/log';
import { updatePINRetriesLeftForUser } from '@/data/store/phoneNumber';
import { store } from '@/data/store/store';
import { initSecureAction } from '@/features/shared/stepUp/initSecureAction';

/** Leads to a new PIN, after a check of who asks for it. */
export function handleForgotPin({ params }: ActionDescriptor) {
  logEvent(params?.eventDetails);
  // they were counted for the PIN that is given up
  store.dispatch(updatePINRetriesLeftForUser(0));
  return initSecureAction('RESET_PIN', undefined, { route: 'RESET_ACTIVITY_PIN' });
}
