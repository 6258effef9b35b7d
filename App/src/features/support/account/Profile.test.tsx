import { act, render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { readPath } from '@/core/records';
import { put } from '@/data/store/put';
import { loadUserData } from '@/features/shared/user/userData';
import { installRegistries } from '@/shell/registries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { screenForTest } from '@/testing/screen';
import { Profile } from './Profile';

test('the profile is loaded again once the account for funds is known', async () => {
  installRegistries();
  await sandbox.reset();
  await signInForTest();
  await loadUserData();
  render(<Profile />, screenForTest());
  const told = async () =>
    (await sandbox.arrived('getProfileLayoutV6')).map(({ args }) =>
      readPath(args, 'params.kycDetails.is_ready_for_trade'),
    );
  await vi.waitFor(async () => expect(await told()).toEqual([false]));
  act(() => put('user', { mfHome: { is_ready_for_trade: true } }));
  await vi.waitFor(async () => expect(await told()).toEqual([false, true]));
});
