import { act } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import type { ActionDescriptor } from '@/core/layout';
import { updateRiskoMeter } from '@/data/store/assets';
import { handleSignout } from '@/data/store/authReducer';
import { store } from '@/data/store/store';
import {
  setMFKYCData,
  setMutualFundData,
  setRiskProfileMutualFunds,
  setUserBankDetails,
  setUserInfo,
} from '@/data/store/user';
import { setUsStockState } from '@/data/store/usStockKyc';
import { openNames, openScreens } from '@/testing/navigation';
import {
  handleNavigatePostValidation as crypto,
  handleNavigationPostValidationMutualFund as fund,
  handleNavigationPostUSKycValidation as usStock,
  handlePushAfterValidation as when,
} from './checkedNavigation';

beforeEach(() => void store.dispatch(handleSignout()));

const kyc = setUserInfo({ is_kyc_complete: true });
const state = setUserInfo({ verified_state: 'Kerala' });
const bank = setUserBankDetails({ bankAccount: {}, isBankAccountVerified: true });
const risk = updateRiskoMeter({ coin_risk_status: 'HIGH' });
const both = { validateKyc: true, validateBankDetails: true };
const fundKyc = (mf_workflow_status: string) => setMFKYCData({ mf_workflow_status });
const profile = setRiskProfileMutualFunds({ riskProfile: 'BOLD' });
const riskCheck = { validateMutualFundsKyc: true, checkRiskProfile: true };
const readyCheck = { validateMutualFundsKyc: true, validateMutualFundsReadyForTrade: true };
const theme = { reducerPath: 'settings', stateCheckKey: 'theme' };

test.each<
  [string, (action: ActionDescriptor) => unknown, Parameters<typeof store.dispatch>[0][], ActionDescriptor]
>([
  ['completeKyc', crypto, [], { params: both }],
  ['completeBankDetails', crypto, [kyc], { params: both }],
  ['completeBankDetails', crypto, [], { params: { validateBankDetails: true } }],
  ['WALLET', crypto, [kyc, bank], { params: both }],
  ['risk', crypto, [risk], { params: { ...both, mode: 'BUY' } }],
  ['state', crypto, [risk], { params: { skipRiskometer: true, mode: 'BUY' } }],
  ['WALLET', crypto, [state], { params: { mode: 'BUY' } }],
  ['WALLET', crypto, [risk], { params: { mode: 'SELL' } }],

  ['pendingKYCProfileBottomSheet', fund, [], { params: riskCheck }],
  ['riskProfileProfileBottomSheet', fund, [fundKyc('IN_PROCESS'), profile], { params: riskCheck }],
  ['WALLET', fund, [fundKyc('IN_PROCESS')], { params: riskCheck }],
  ['pendingKYCProfileBottomSheet', fund, [fundKyc('COMPLETED')], { params: readyCheck }],
  ['WALLET', fund, [setMutualFundData({ is_ready_for_trade: true })], { params: readyCheck }],

  ['completeKyc', usStock, [], {}],
  ['accountCreationFailedUsStock', usStock, [kyc, setUsStockState({ kycStatus: 'FAIL' })], {}],
  ['', usStock, [kyc, setUsStockState({ kycStatus: 'PASS' })], {}],
  ['WALLET', usStock, [setUsStockState({ isUsStockKYCDone: true })], {}],

  ['WALLET', when, [], { conditionParams: { ...theme, compareValue: 'dark' } }],
  ['', when, [], { conditionParams: theme }],
  ['', when, [], {}],
])('shows %s by %o', (shown, gate, changes, action) => {
  openScreens('HOME');
  for (const change of changes) store.dispatch(change);
  act(() => void gate({ page: 'WALLET', ...action }));
  const { assets, bottomSheet } = store.getState();
  const opened = openNames()?.slice(1).join() || bottomSheet.currentBottomSheet;
  expect(opened || (assets.showRiskoMeter && 'risk') || (assets.showStateSelection && 'state') || '').toBe(
    shown,
  );
});
