import { beforeEach, expect, test } from 'vitest';
import { handleLogout } from '@/data/session/session';
import { entries, setEntries } from '@/data/store/entries';
import { store } from '@/data/store/store';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { refreshUserData } from './refreshUserData';

beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
});

const refresh = () =>
  refreshUserData({
    params: {
      value: { refresh: 'begun' },
      onSuccess: { stateToUpdate: { refresh: 'done' } },
      onFailure: { stateToUpdate: { refresh: 'failed' } },
    },
  });

test('the user’s data are loaded again, and the page is told', async () => {
  const loading = refresh();
  expect(entries().refresh).toBe('begun');
  await loading;
  expect(entries()).toMatchObject({ refresh: 'done', userInfo: { first_name: 'Asha' } });
  expect(store.getState().user.isBankAccountVerified).toBe(true);
});

test('a page is told of a failure, but not the next user', async () => {
  await sandbox.fault({ operation: 'getUserUnificationInitialData', kind: 'fail' });
  await expect(refresh()).rejects.toThrow();
  expect(entries().refresh).toBe('failed');

  const late = refresh();
  await handleLogout();
  setEntries({ refresh: 'of somebody else' });
  await expect(late).rejects.toThrow();
  expect(entries().refresh).toBe('of somebody else');
});
