/*
 * Runs the checked navigation against the real store and compares what it opens with the expected
 * page or sheet. Each row names the expected result, the changes dispatched beforehand and the
 * checks that the request asks for. The sign-out before each test keeps one row's KYC status or
 * risk profile from reaching the next.
 */
import { beforeEach, expect, test } from 'vitest';
import type { ActionParams } from '@/core/layout';
import { handleSignout } from '@/data/store/authReducer';
import { store } from '@/data/store/store';
import { setMFKYCData, setMutualFundData, setRiskProfileMutualFunds } from '@/data/store/user';
import { openedBy } from '@/testing/openedBy';
import { handleNavigationPostValidationMutualFund } from './checkedNavigation';

beforeEach(() => void store.dispatch(handleSignout()));

const kyc = (mf_workflow_status: string) => setMFKYCData({ mf_workflow_status });
const profile = setRiskProfileMutualFunds({ riskProfile: 'BOLD' });
const riskCheck = { validateMutualFundsKyc: true, checkRiskProfile: true };
const readyCheck = { validateMutualFundsKyc: true, validateMutualFundsReadyForTrade: true };

// The last row sets no KYC status and still reaches WALLET: without `checkRiskProfile` only
// `is_ready_for_trade` decides.
test.each<[string, Parameters<typeof store.dispatch>[0][], ActionParams]>([
  ['pendingKYCProfileBottomSheet', [], riskCheck],
  ['riskProfileProfileBottomSheet', [kyc('IN_PROCESS'), profile], riskCheck],
  ['WALLET', [kyc('IN_PROCESS')], riskCheck],
  ['pendingKYCProfileBottomSheet', [kyc('COMPLETED')], readyCheck],
  ['WALLET', [setMutualFundData({ is_ready_for_trade: true })], readyCheck],
])('shows %s after %o by %o', (shown, changes, params) => {
  for (const change of changes) store.dispatch(change);
  expect(openedBy(() => handleNavigationPostValidationMutualFund({ page: 'WALLET', params }))).toBe(shown);
});
