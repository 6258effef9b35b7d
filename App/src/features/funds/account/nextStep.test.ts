import { expect, test } from 'vitest';
import { nextStep } from './nextStep';

const identity = { express_kyc_status: 'COMPLETE' };
const open = 'NOT_STARTED';

test.each([
  [{ ...identity, profile_details: open, bank_details: open }, 'MF_ADDITIONAL_DETAILS'],
  [{ ...identity, profile_details: 'IN_PROGRESS', nomination_details: open }, 'MF_NOMINEE_ADD'],
  [{ ...identity, bank_details: open, mf_workflow_status: open }, 'MF_BANK_DETAIL'],
  [{ ...identity, mf_workflow_status: open }, 'MF_SIGNATURE'],
  [{ ...identity, mf_workflow_status: 'IN_PROCESS' }, undefined],
  [{ express_kyc_status: 'FAILED', profile_details: open }, undefined],
])('after %j comes %s', (status, page) => {
  expect(nextStep(status)).toBe(page);
});
