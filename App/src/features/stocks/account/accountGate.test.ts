import { act } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { attempt } from '@/core/telemetry/attempt';
import { mergeField } from '@/data/store/put';
import { clearStore, store } from '@/data/store/store';
import { addToastHost } from '@/design-system/sheets/toasts';
import { askBroker } from '@/features/shared/user/usStockAccount';
import { openNames, openScreens } from '@/testing/navigation';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { openWithAccount } from './accountGate';

beforeEach(async () => {
  await sandbox.reset();
  clearStore();
  await signInForTest();
});

const know = (is_kyc_complete: boolean) => () => {
  mergeField('authReducer', 'authState', { isUserKnown: true });
  mergeField('user', 'userInfo', { is_kyc_complete });
};
const unverify = know(false);
const verify = know(true);
const handIn = () => askBroker('POST', 'submit_for_kyc_processing', { signedBy: 'Asha Verma' });

test.each<[string, (() => unknown)[]]>([
  ['completeKyc', [unverify]],
  // nothing is known of the user yet: unknown is not "no"
  ['startTradingUsStock', []],
  ['startTradingUsStock', [verify]],
  // the store does not know this yet: the gate has to ask
  ['accountUnderReviewUsStock', [verify, handIn]],
  ['WALLET', [() => mergeField('usStockKyc', 'kycData', { isUsStockKYCDone: true })]],
])('the gate to US stocks shows "%s" after %o', async (shown, changes) => {
  for (const change of changes) await change();
  openScreens('HOME');
  await act(async () => openWithAccount({ page: 'WALLET', params: {} }));
  expect(openNames()?.[1] ?? store.getState().bottomSheet.currentBottomSheet).toBe(shown);
});

test('while the broker cannot be asked, nobody is told to open an account', async () => {
  verify();
  await sandbox.fault({ path: '/us-stocks/api/v1/get_user_details', kind: 'fail' });
  openScreens('HOME');
  const shown = vi.fn();
  const removeHost = addToastHost(shown);
  await act(async () => void (await attempt(() => openWithAccount({ page: 'WALLET' }))));
  removeHost();
  expect(shown).toHaveBeenCalledWith(
    expect.objectContaining({
      props: expect.objectContaining({
        title: expect.stringContaining('We could not check your account for US stocks'),
      }),
    }),
  );
  expect(store.getState().bottomSheet.currentBottomSheet).toBe('');
});
