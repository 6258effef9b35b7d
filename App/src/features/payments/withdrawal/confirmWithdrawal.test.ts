import { beforeEach, expect, test } from 'vitest';
import { entries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { onlyEntries } from '@/testing/entries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { onConfirmWithdraw } from './confirmWithdrawal';

beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
});

test('the user confirms the withdrawal that the server has accepted last', async () => {
  onlyEntries({ isVisible: true });
  put('withdraw', { withdraw_uuid: 'w-17' });
  const confirmed = onConfirmWithdraw();
  // "Cancel" could no longer stop it
  expect(entries().isVisible).toBe(false);
  await confirmed;
  const [check] = await sandbox.arrived('/api/v2/secure-action/init');
  expect(check?.args).toEqual({ use_case: 'WITHDRAWAL', use_case_data: { withdrawal_uuid: 'w-17' } });
});
