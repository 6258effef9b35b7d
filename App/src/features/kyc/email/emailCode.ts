import { KYC_RESEND_OTP, KYC_SEND_OTP, KYC_VERIFY_OTP } from '@/data/catalogue/kyc';
import { Refused } from '@/data/graphql/outcomes';
import { showNotificationToast } from '@/design-system/sheets/messages';
import { submit } from '@/sdui/kit/submit';
import { thisScreen } from '@/sdui/kit/thisScreen';

/** Leaves the first character, so that the user knows the address again: "a***@example.com". */
export function maskEmail(given: unknown): string {
  const email = typeof given === 'string' ? given : '';
  const at = email.indexOf('@');
  return at > 1 ? `${email.slice(0, 1)}***${email.slice(at)}` : email;
}

const inbox = 'your emails';

/** Sends a code to the address that the user has given. */
export async function sendEmailCode() {
  const screen = thisScreen();
  const done = 'OTP sent successfully!';
  await submit(KYC_SEND_OTP, {}, { lookAt: inbox, done });
  if (screen.isInFront()) showNotificationToast('positive', done, true);
}

export async function resendEmailCode() {
  const screen = thisScreen();
  const done = 'OTP resent successfully!';
  await submit(KYC_RESEND_OTP, {}, { lookAt: inbox, done });
  if (screen.isInFront()) showNotificationToast('positive', done, true);
}

/** Whether the backend accepts the code. Rejects if it gives no clear answer. */
export async function isRightCode(OTP: string): Promise<boolean> {
  try {
    await submit(KYC_VERIFY_OTP, { OTP }, { lookAt: 'your profile', done: 'Your email address is verified' });
    return true;
  } catch (error) {
    if (error instanceof Refused) return false;
    throw error;
  }
}
