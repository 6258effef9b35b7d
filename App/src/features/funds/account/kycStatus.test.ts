import { expect, test } from 'vitest';
import { getMFKycStatus } from './kycStatus';

test.each([
  [{ is_kyc_complete: true }, { kra_status: 'FAILED' }, 'VERIFICATION_PENDING'],
  [{ is_kyc_complete: true, is_ready_for_trade: true }, undefined, 'SUCCESS'],
  [{ is_ready_for_trade: true }, { kra_status: 'BLOCKED' }, 'FAILED'],
  [undefined, { kra_status: '', express_kyc_status: 'FAIL' }, 'FAILED'],
  [undefined, { kra_status: 'FAILED', express_kyc_status: 'COMPLETE' }, 'FAILED'],
  [undefined, { kra_status: 'SUBMITTED', express_kyc_status: 'FAIL' }, 'NOT_STARTED'],
  [undefined, { kra_status: 'SUBMITTED', express_kyc_status: 'COMPLETED' }, 'IN_PROGRESS'],
  [undefined, undefined, 'NOT_STARTED'],
])('investor %j with checks %j: %s', (investor, kyc, status) => {
  expect(getMFKycStatus(investor, kyc)).toBe(status);
});
