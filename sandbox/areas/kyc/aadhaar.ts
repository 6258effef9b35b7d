import { randomUUID } from 'node:crypto';
import { type Area, signedIn } from '../../server/area';
import type { Account } from '../../world/accounts';
import { learn } from '../../world/checkEnds';
import { sendOut } from '../../world/errands';
import { identityOf } from '../../world/identity';
import type { AadhaarEnd } from '../outsideServices/identity';

/** Sends the user to the page outside on which they share the Aadhaar. */
export function askForAadhaar(account: Account): string {
  return sendOut((end: AadhaarEnd) => {
    if (end === 'cancelled') return;
    learn(account, {
      express: end === 'shared' ? 'PASS' : 'FAIL',
      hasPanMismatch: end === 'isAnother',
    });
  });
}

/** The check by Aadhaar, which the user shares on a page outside. */
export const aadhaar: Area = {
  operations: {
    triggerIdas: (_, caller) => ({
      success: true,
      data: { KID: askForAadhaar(signedIn(caller)), token: randomUUID() },
    }),
    // without data the app asks the user for the declaration
    getPmlaDetails: (_, caller) => (identityOf(signedIn(caller)).hasDeclared ? { data: {} } : {}),
  },
  rest: {
    'GET /api/v1/kyc/is_digio_allowed': () => ({ success: true, data: { digio_health_check: true } }),
    // the service outside has reported the result already
    'POST /api/v1/kyc/set_kyc_progress_status': () => ({ success: true }),
  },
};
