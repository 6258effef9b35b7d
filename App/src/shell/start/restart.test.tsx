/*
 * Plays several starts of the app in one process. Each `launch` reads the mark of a restart, logs
 * out and mounts `Links` just long enough for a link to reach the store.
 */
import { render } from '@testing-library/react';
import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { handleLogout } from '@/data/session/session';
import { store } from '@/data/store/store';
import { Links } from '@/shell/links/Links';
import { Connected } from '@/testing/screen';
import { noteRestart, restart } from './restart';

vi.mock('expo', () => ({ reloadAppAsync: async () => {} }));

test('the launch link is ignored after a restart, also for a user who is signed out, and opens at later starts', async () => {
  const asked = vi.spyOn(Linking, 'getInitialURL').mockResolvedValue('ovd://?navigation=WALLET');
  const launch = async () => {
    noteRestart();
    await handleLogout();
    const { unmount } = render(<Links />, { wrapper: Connected });
    // a link that is followed is in the store by then
    await sleep(20);
    unmount();
  };
  const waits = () => store.getState().user.deepLink.navigation;
  await restart();
  await launch();
  // The phone was asked for its link once, but the link did not reach the store.
  expect([asked.mock.calls.length, waits()]).toEqual([1, undefined]);
  // a start without a link
  await restart();
  // This launch uses up the mark of the second restart although there is no link to ignore, so the
  // launch after it follows its link.
  asked.mockResolvedValue(null);
  await launch();
  asked.mockResolvedValue('ovd://?navigation=WALLET');
  await launch();
  expect(waits()).toBe('WALLET');
});
