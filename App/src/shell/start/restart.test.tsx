import { render } from '@testing-library/react';
import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { store } from '@/data/store/store';
import { Links } from '@/shell/links/Links';
import { Connected } from '@/testing/screen';
import { restart } from './restart';

vi.mock('expo', () => ({ reloadAppAsync: async () => {} }));

test('after a restart the launch link is ignored once, and later links open', async () => {
  const asked = vi.spyOn(Linking, 'getInitialURL').mockResolvedValue('ovd://?navigation=WALLET');
  const launch = async () => {
    const { unmount } = render(<Links />, { wrapper: Connected });
    // a link that is followed is in the store by then
    await sleep(20);
    unmount();
  };
  const waits = () => store.getState().user.deepLink.navigation;
  await restart();
  await launch();
  expect([asked.mock.calls.length, waits()]).toEqual([1, undefined]);
  await launch();
  expect(waits()).toBe('WALLET');
});
