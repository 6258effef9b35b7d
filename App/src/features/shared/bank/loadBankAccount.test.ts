import { beforeEach, expect, test, vi } from 'vitest';
import { GET_USER_BANK_DETAILS } from '@/data/catalogue/payments';
import { ask } from '@/data/graphql/ask';
import { entries } from '@/data/store/entries';
import { mergeField } from '@/data/store/put';
import { clearStore, store } from '@/data/store/store';
import { loadBankAccount } from './loadBankAccount';

vi.mock('@/data/graphql/ask', async (original) => ({ ...(await original<object>()), ask: vi.fn() }));

const account = (verification_status: string) => ({ account_number: '1', verification_status });
const answers = (coins: unknown, investments: unknown) =>
  vi.mocked(ask).mockImplementation(async (question) => {
    const data = question === GET_USER_BANK_DETAILS ? coins : { 'bank-details': investments };
    if (data === undefined) throw new Error('no answer');
    return { data } as never;
  });
const isVerified = () => [store.getState().user.isBankAccountVerified, entries().isBankAccountVerified];

beforeEach(() => {
  clearStore();
  mergeField('authReducer', 'authState', { access_token: 'a' });
});

test.each([
  ['the service for coins', account('COMPLETED'), { status: 'FAILED' }, true],
  ['the service for coins', account('PENDING'), { status: 'COMPLETED' }, false],
  ['the other, where that has no account', {}, { status: 'COMPLETED' }, true],
  ['neither', {}, {}, false],
])('whether an account is verified is decided by %s', async (_, coins, investments, verified) => {
  answers(coins, investments);
  await loadBankAccount();
  expect(isVerified()).toEqual([verified, verified]);
  expect(entries().lmUserInfo).toEqual({ bankDetails: investments });
});

test('a missing answer does not remove what is known', async () => {
  answers(account('COMPLETED'), {});
  await loadBankAccount();
  vi.useFakeTimers();
  answers(undefined, { status: 'FAILED' });
  await loadBankAccount();
  expect(store.getState().user.bankAccount.accountNumber).toBe('1');
  expect(isVerified()).toEqual([true, true]);

  // it is asked for again
  answers(account('PENDING'), {});
  await vi.advanceTimersByTimeAsync(5000);
  expect(isVerified()).toEqual([false, false]);
  vi.useRealTimers();
});
