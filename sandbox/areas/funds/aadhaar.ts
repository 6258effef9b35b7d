/*
 * Lets a user share their Aadhaar and sign the forms for a mutual fund account through a service
 * outside. Each start hands the app an identifier and a fresh random token. The result of a
 * signature comes back through the callback given to sendOut, not through the app's webhook calls,
 * which are merely acknowledged.
 */
import { randomUUID } from 'node:crypto';
import { button, note } from '@/core/nodes';
import { open, page, section } from '../../parts';
import { type Area, signedIn } from '../../server/area';
import { learn } from '../../world/checkEnds';
import { sendOut } from '../../world/errands';
import { identityOf } from '../../world/identity';
import { askForAadhaar } from '../kyc/aadhaar';
import type { TaskEnd } from '../outsideServices/identity';

const checks = page(
  'Your mutual fund account',
  section(
    'Identity',
    note('You share your Aadhaar through DigiLocker.'),
    button('Share your Aadhaar', {
      name: 'callAPI',
      params: {
        queries: [{ name: 'beginFundAadhaar', type: 'mutation', context: { tenant: 'MUTUAL_FUNDS' } }],
      },
    }),
  ),
  section(
    'Your signature',
    note('You sign your account forms with your Aadhaar.'),
    button('Sign your forms', open('MF_SIGNATURE'), { variant: 'secondary' }),
  ),
);

/** What an account for mutual funds needs of the service outside. */
export const aadhaar: Area = {
  operations: {
    beginFundAadhaar: (_, caller) => {
      const params = { kid: askForAadhaar(signedIn(caller)), token: randomUUID() };
      // The answer itself tells the app where to go next, and carries the identifier and token as
      // that page's parameters.
      return { callback: { functionName: 'goToPage', callbackParams: { page: 'MF_DIGIO', params } } };
    },
    getSignatureTokenForKyc: (_, caller) => {
      const account = signedIn(caller);
      // The other steps are copied from the record when the errand ends, not when it is sent out,
      // so progress made in between is kept. Without the spread, funds would hold the signature
      // alone.
      const KID = sendOut((end: TaskEnd) => {
        // a user who has not signed may try again
        if (end === 'done') learn(account, { funds: { ...identityOf(account).funds, signature: 'PASS' } });
      }, 'signature');
      return { workflow_data: { KID, token: randomUUID() } };
    },
    // the service outside has reported the result already
    updateMFKycWebhook: () => ({ success: true }),
    logMFWebhookEvents: () => ({ success: true }),
  },
  pages: { MF_CHECKS: checks },
};
