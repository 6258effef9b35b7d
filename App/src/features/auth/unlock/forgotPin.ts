import { put } from '@/data/store/put';
import { initSecureAction } from '@/features/shared/stepUp/initSecureAction';

/** Leads to a new PIN, after a check of who asks for it. */
export function handleForgotPin() {
  // they were counted for the PIN that is given up
  put('phoneNumber', { userPinRetriesRemaining: 0 });
  return initSecureAction('RESET_PIN', undefined, { route: 'RESET_ACTIVITY_PIN' });
}
