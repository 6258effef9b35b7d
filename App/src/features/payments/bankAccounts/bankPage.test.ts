import { beforeEach, expect, test } from 'vitest';
import { setEntries } from '@/data/store/entries';
import { clearStore } from '@/data/store/store';
import { bankPage } from './bankPage';

beforeEach(clearStore);

const flow = { reverse_penny_drop_enabled: true, reverse_penny_drop_flow: 'A' };
test.each([
  ['a test deposit', { userInfo: { reverse_penny_drop_enabled: true } }, 'REVERSE_PENNY_DROP'],
  ['a test deposit by the older page', { userInfo: flow }, undefined],
  [
    'a test deposit by the newer page',
    { userInfo: flow, is_bank_verification_v2_enabled: true },
    'IDENTITY_ADDITIONAL_DETAILS',
  ],
  ['an account that is known', { lmUserInfo: { bankDetails: { bank_account_number: '1' } } }, undefined],
  ['no account yet', {}, 'IDENTITY_ADDITIONAL_DETAILS'],
])('the page for adding a bank account, with %s', (_, entries, pageName) => {
  setEntries(entries);
  const [page, params] = bankPage();
  expect(page).toBe(pageName ? 'DYNAMIC' : 'BANK_DETAILS');
  expect(params).toEqual(pageName ? expect.objectContaining({ pageName }) : {});
});
