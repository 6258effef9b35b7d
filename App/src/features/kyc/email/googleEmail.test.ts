import { beforeEach, expect, test, vi } from 'vitest';
import { chooseGoogleAccount, forgetGoogleAccount } from '@/core/platform/vendors/googleAccount';
import { entries } from '@/data/store/entries';
import { clearStore } from '@/data/store/store';
import { handleGoogleEmailVerification, handleGoogleSignOut } from './googleEmail';

vi.mock('@/core/platform/vendors/googleAccount');

beforeEach(clearStore);

const account = { user: { email: 'ravi@example.com' } };
const params = { emailIdUpdateKey: 'field', stateKeyToUpdate: { isGoogle: true } };
const held = () => [entries().field, entries().isGoogle, entries().verifiedEmailId];

test('the address of the chosen account goes into the field, until the user signs out there', async () => {
  vi.mocked(chooseGoogleAccount).mockResolvedValueOnce(account);
  await handleGoogleEmailVerification({ params });
  const filled = [{ error: '', value: 'ravi@example.com' }, true, 'ravi@example.com'];
  expect(held()).toEqual(filled);

  // giving up another choice, and a sign-out that fails, change nothing
  vi.mocked(chooseGoogleAccount).mockResolvedValueOnce(undefined);
  await handleGoogleEmailVerification({ params: { ...params, stateKeyToUpdate: { isGoogle: false } } });
  vi.mocked(forgetGoogleAccount).mockRejectedValueOnce(new Error('offline'));
  const back = { ...params, stateKeyToUpdate: { isGoogle: false } };
  await handleGoogleSignOut({ params: back });
  expect(held()).toEqual(filled);

  await handleGoogleSignOut({ params: back });
  expect(held()).toEqual([{ error: '', value: '' }, false, '']);
  expect(forgetGoogleAccount).toHaveBeenCalledTimes(2);
});
