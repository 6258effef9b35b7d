import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { authState } from '@/data/session/session';
import { installRegistries } from '@/shell/registries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { LiveData } from './LiveData';

test('what the folders register is loaded and followed: the asset classes that are open', async () => {
  await sandbox.reset();
  installRegistries();
  await signInForTest();
  render(<LiveData />, { wrapper: Connected });
  await vi.waitFor(() =>
    expect(authState()).toMatchObject({
      isCryptoEnabled: true,
      isUSStockEnabled: false,
      hasUpdatedAssetStatus: true,
    }),
  );
  expect(await sandbox.arrived('getHomeInitialLoadData')).not.toHaveLength(0);
});
