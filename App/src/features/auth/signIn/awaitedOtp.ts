import { currentRoute, navigate } from '@/core/navigation/navigation';
import { reloadCopy } from '@/core/storage/reloadCopy';
import { entries, setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';

/** Milliseconds after which the user asks for another OTP rather than look for this one. */
const PATIENCE = 10 * 60_000;

/** When the OTP was sent. */
let sentAt = 0;

const copy = reloadCopy('awaitedOtp', () => {
  if (currentRoute()?.name !== 'OTP') return undefined;
  const { user, phoneNumber } = store.getState();
  const { userPhoneNumber, authTOSToken, authTOSNumber } = entries();
  return {
    sentAt,
    typed: user.phoneNumber,
    number: phoneNumber.phoneNumber,
    // the sign-in has to prove with this token that the user has agreed to the terms
    state: { userPhoneNumber, authTOSToken, authTOSNumber },
  };
});

/** Call it when an OTP was sent. While the user reads the SMS, a phone may end the app, or a browser drop the page. */
export function keepAwaitedOtp() {
  sentAt = Date.now();
  copy.keep();
}

/** Leads back to the page that asks for the OTP, if the app has begun anew while the user was looking for it. */
export function returnToOtp(): void {
  const awaited = copy.take();
  if (!awaited || Date.now() - awaited.sentAt > PATIENCE) return;
  put('user', { phoneNumber: awaited.typed });
  put('phoneNumber', { phoneNumber: awaited.number });
  setEntries(awaited.state);
  sentAt = awaited.sentAt;
  copy.keep();
  // a moment later, because the navigation begins with the page that asks for the number
  setTimeout(navigate, 0, 'OTP');
}
