import { randomUUID } from 'node:crypto';
import { type Area, signedIn } from '../../server/area';
import { sendOut } from '../../world/errands';
import { identityOf } from '../../world/identity';
import type { AadhaarEnd } from '../outside/identity';

/** The check by Aadhaar, which the user shares on a page outside. */
export const digio: Area = {
  operations: {
    triggerIdas: (_, caller) => {
      const identity = identityOf(signedIn(caller));
      const KID = sendOut((end: AadhaarEnd) => {
        if (end === 'cancelled') return;
        identity.express = end === 'shared' ? 'PASS' : 'FAIL';
        identity.hasPanMismatch = end === 'isAnother';
      });
      return { success: true, data: { KID, token: randomUUID() } };
    },
  },
  rest: {
    'GET /api/v1/kyc/is_digio_allowed': () => ({ success: true, data: { digio_health_check: true } }),
    // the page outside has told already
    'POST /api/v1/kyc/set_kyc_progress_status': () => ({ success: true }),
  },
};
