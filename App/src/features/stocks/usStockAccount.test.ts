import { beforeEach, expect, test } from 'vitest';
import { handleSignout } from '@/data/store/authReducer';
import { store } from '@/data/store/store';
import { setUserInfo } from '@/data/store/user';
import { setUsStockState } from '@/data/store/usStockKyc';
import { openedBy } from '@/testing/openedBy';
import { handleNavigationPostUSKycValidation } from './usStockAccount';

beforeEach(() => void store.dispatch(handleSignout()));

const kyc = setUserInfo({ is_kyc_complete: true });

test.each<[string, Parameters<typeof store.dispatch>[0][]]>([
  ['completeKyc', []],
  ['accountCreationFailedUsStock', [kyc, setUsStockState({ kycStatus: 'FAIL' })]],
  ['', [kyc, setUsStockState({ kycStatus: 'PASS' })]],
  ['WALLET', [setUsStockState({ isUsStockKYCDone: true })]],
])('shows "%s" after %o', (shown, changes) => {
  for (const change of changes) store.dispatch(change);
  expect(openedBy(() => handleNavigationPostUSKycValidation({ page: 'WALLET' }))).toBe(shown);
});
