import { beforeEach, expect, test } from 'vitest';
import type { ActionParams } from '@/core/layout';
import { put } from '@/data/store/put';
import { clearStore } from '@/data/store/store';
import { openedBy } from '@/testing/openedBy';
import { handleNavigationPostValidationMutualFund } from './checkedNavigation';

beforeEach(() => {
  clearStore();
  put('user', { mfHome: { is_ready_for_trade: false } });
});

const kyc = (mf_workflow_status: string) => () => put('user', { MFKYCData: { mf_workflow_status } });
const profile = () => put('user', { riskProfileMutualFunds: 'BOLD' });
const riskCheck = { validateMutualFundsKyc: true, checkRiskProfile: true };
const readyCheck = { validateMutualFundsKyc: true, validateMutualFundsReadyForTrade: true };

test.each<[string, (() => void)[], ActionParams]>([
  ['pendingKYCProfileBottomSheet', [], riskCheck],
  ['riskProfileProfileBottomSheet', [kyc('IN_PROCESS'), profile], riskCheck],
  ['WALLET', [kyc('IN_PROCESS')], riskCheck],
  ['pendingKYCProfileBottomSheet', [kyc('COMPLETED')], readyCheck],
  ['WALLET', [() => put('user', { mfHome: { is_ready_for_trade: true } })], readyCheck],
])('shows %s after %o by %o', (shown, changes, params) => {
  for (const change of changes) change();
  expect(openedBy(() => handleNavigationPostValidationMutualFund({ page: 'WALLET', params }))).toBe(shown);
});
