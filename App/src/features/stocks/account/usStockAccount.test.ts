import { act } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { mergeField } from '@/data/store/put';
import { clearStore, store } from '@/data/store/store';
import { askBroker } from '@/features/shared/user/usStockAccount';
import { openNames, openScreens } from '@/testing/navigation';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { handleNavigationPostUSKycValidation } from './usStockAccount';

beforeEach(async () => {
  await sandbox.reset();
  clearStore();
  await signInForTest();
});

const verify = () => mergeField('user', 'userInfo', { is_kyc_complete: true });
const handIn = () => askBroker('POST', 'submit_for_kyc_processing', { signedBy: 'Asha Verma' });

test.each<[string, (() => unknown)[]]>([
  ['completeKyc', []],
  ['startTradingUsStock', [verify]],
  // the store does not know this yet: the gate has to ask
  ['accountUnderReviewUsStock', [verify, handIn]],
  ['WALLET', [() => mergeField('usStockKyc', 'kycData', { isUsStockKYCDone: true })]],
])('the gate to US stocks shows "%s" after %o', async (shown, changes) => {
  for (const change of changes) await change();
  openScreens('HOME');
  await act(async () => handleNavigationPostUSKycValidation({ page: 'WALLET', params: {} }));
  expect(openNames()?.[1] ?? store.getState().bottomSheet.currentBottomSheet).toBe(shown);
});
