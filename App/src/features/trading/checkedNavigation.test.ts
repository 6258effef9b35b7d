import { act } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import type { ActionParams } from '@/core/layout';
import { entries, setEntries } from '@/data/store/entries';
import { mergeField, put } from '@/data/store/put';
import { clearStore } from '@/data/store/store';
import { openNames, openScreens } from '@/testing/navigation';
import { openedBy } from '@/testing/openedBy';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { handleNavigatePostValidation } from './checkedNavigation';

beforeEach(() => {
  clearStore();
  mergeField('authReducer', 'authState', { isUserKnown: true });
  mergeField('user', 'userInfo', { is_kyc_complete: false });
});

const kyc = () => mergeField('user', 'userInfo', { is_kyc_complete: true });
const state = () => mergeField('user', 'userInfo', { verified_state: 'Kerala' });
const bank = () => put('user', { isBankAccountVerified: true });
const risk = () => setEntries({ riskoMeterData: { coin_risk_status: 'high' } });
const both = { validateKyc: true, validateBankDetails: true };

test.each<[string, (() => void)[], ActionParams]>([
  ['completeKyc', [], both],
  ['completeBankDetails', [kyc], both],
  ['completeBankDetails', [], { validateBankDetails: true }],
  ['WALLET', [kyc, bank], both],
  ['risk', [risk], { ...both, mode: 'BUY' }],
  ['state', [risk], { skipRiskometer: true, mode: 'BUY' }],
  ['WALLET', [state], { mode: 'BUY' }],
  ['WALLET', [risk], { mode: 'SELL' }],
])('shows %s after %o by %o', (shown, changes, params) => {
  for (const change of changes) change();
  const opened = openedBy(() => handleNavigatePostValidation({ page: 'WALLET', params }));
  const { showRiskoMeter, showStateSelection } = entries();
  expect(opened || (showRiskoMeter && 'risk') || (showStateSelection && 'state')).toBe(shown);
});

test('who is not known yet is looked up before anything counts as missing', async () => {
  clearStore();
  await sandbox.reset();
  await signInForTest();
  openScreens('HOME');
  await act(async () => handleNavigatePostValidation({ page: 'WALLET', params: both }));
  expect(openNames()).toEqual(['HOME', 'WALLET']);
});
