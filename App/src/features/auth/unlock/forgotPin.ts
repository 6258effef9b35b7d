import { put } from '@/data/store/put';
import { initSecureAction } from '@/features/shared/stepUp/initSecureAction';

/** Starts the identity check that lets the user choose a new PIN. */
export function handleForgotPin() {
  // hides how many tries are left: they were counted for the old PIN
  put('phoneNumber', { userPinRetriesRemaining: 0 });
  return initSecureAction('RESET_PIN', undefined, { route: 'RESET_ACTIVITY_PIN' });
}
