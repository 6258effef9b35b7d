import { beforeEach, expect, test } from 'vitest';
import type { ActionParams } from '@/core/layout';
import { updateRiskoMeter } from '@/data/store/assets';
import { handleSignout } from '@/data/store/authReducer';
import { store } from '@/data/store/store';
import { setUserBankDetails, setUserInfo } from '@/data/store/user';
import { openedBy } from '@/testing/openedBy';
import { handleNavigatePostValidation } from './checkedNavigation';

beforeEach(() => void store.dispatch(handleSignout()));

const kyc = setUserInfo({ is_kyc_complete: true });
const state = setUserInfo({ verified_state: 'Kerala' });
const bank = setUserBankDetails({ bankAccount: {}, isBankAccountVerified: true });
const risk = updateRiskoMeter({ coin_risk_status: 'HIGH' });
const both = { validateKyc: true, validateBankDetails: true };

test.each<[string, Parameters<typeof store.dispatch>[0][], ActionParams]>([
  ['completeKyc', [], both],
  ['completeBankDetails', [kyc], both],
  ['completeBankDetails', [], { validateBankDetails: true }],
  ['WALLET', [kyc, bank], both],
  ['risk', [risk], { ...both, mode: 'BUY' }],
  ['state', [risk], { skipRiskometer: true, mode: 'BUY' }],
  ['WALLET', [state], { mode: 'BUY' }],
  ['WALLET', [risk], { mode: 'SELL' }],
])('shows %s after %o by %o', (shown, changes, params) => {
  for (const change of changes) store.dispatch(change);
  const opened = openedBy(() => handleNavigatePostValidation({ page: 'WALLET', params }));
  const { showRiskoMeter, showStateSelection } = store.getState().assets;
  expect(opened || (showRiskoMeter && 'risk') || (showStateSelection && 'state')).toBe(shown);
});
