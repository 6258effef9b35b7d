import { beforeEach, expect, test, vi } from 'vitest';
import { setEntries } from '@/data/store/entries';
import { mergeField, put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { addToastHost, forgetOwed, hideToast } from '@/design-system/sheets/toasts';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { addAccount } from './addAccount';

const told = vi.fn();
addToastHost((toast) => toast && told(toast.props?.title));
const onDone = vi.fn();
const account = { accountNumber: '50200087654321', ifscCode: 'ICIC0004321', accountType: 'SAVINGS' };
const CHECK = '/identity/lumeth/api/v1/lm-proxy/bank_account/init';
const countOf = async (name: string) => (await sandbox.arrived(name)).length;

beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  forgetOwed();
  hideToast();
  vi.clearAllMocks();
});

test('an account that is already verified is not sent again, unless its type has changed', async () => {
  put('user', { userInfo: { ...store.getState().user.userInfo, is_kyc_complete: true } });
  await addAccount(account, { ...account, ifscCode: 'icic0004321' }, onDone);
  expect(told).toHaveBeenCalledWith(expect.stringMatching(/^This account already exists/));
  expect(await countOf(CHECK)).toBe(0);
  await addAccount(account, { ...account, accountType: 'CURRENT' }, onDone);
  expect(await countOf(CHECK)).toBe(1);
});

test('a user whose profile has not loaded yet is not taken for one without a verified identity', async () => {
  mergeField('authReducer', 'authState', { isUserKnown: false });
  await sandbox.fault({ operation: 'getUserUnificationInitialData', kind: 'fail', times: 1 });
  await expect(addAccount(account, undefined, onDone)).rejects.toThrow();
  expect(told).toHaveBeenCalledOnce();
  await addAccount(account, undefined, onDone);
  expect(await countOf(CHECK)).toBe(1);
});

test('in the experiment an account is added without a further check, unless the backend refuses it', async () => {
  setEntries({ xpData: { kycDigioFirst: { exptag: 'kycDigioFirst' } } });
  put('user', {
    userInfo: { ...store.getState().user.userInfo, additional_data: { activeKycFlow: 'Express' } },
  });
  const refused = { ...account, accountNumber: '50200087654320' };
  await expect(addAccount(refused, undefined, onDone)).rejects.toThrow();
  expect(told).toHaveBeenCalledWith('We could not verify this account.');
  expect(onDone).not.toHaveBeenCalled();

  await addAccount(account, undefined, onDone);
  expect(onDone).toHaveBeenCalledOnce();
  const [, sent] = await sandbox.arrived('updateBankDetails');
  expect(sent?.args.params).toEqual({
    bank_account_number: '50200087654321',
    ifsc_code: 'ICIC0004321',
    account_type: 'SAVINGS',
  });
  expect(await countOf(CHECK)).toBe(0);
});
