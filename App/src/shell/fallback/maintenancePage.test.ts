/*
 * Runs the signed-in app and checks which open pages lead home when mutual funds close. In one
 * test the closure comes from the backend before funds are enabled for the user; in the other it
 * is written to the store entry while a page is open. Both rely on the store subscription that
 * acts on classes newly closed to the user.
 */
import { act, waitFor } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { sleep } from '@/core/async';
import { currentRoute, navigate, navigateAndReset } from '@/core/navigation/navigation';
import { isUnderMaintenance } from '@/data/maintenance/maintenance';
import { authState, handleLogout } from '@/data/session/session';
import { setEntries } from '@/data/store/entries';
import { mergeField } from '@/data/store/put';
import { openAppSignedIn } from '@/testing/app';
import { sandbox, signInAs } from '@/testing/sandbox';

afterEach(() => act(handleLogout));

const maintenance = { isMFUnderMaintenance: true, maintenanceBottomSheetData: { users: [] } };

test('funds that were closed before the user came are closed to them, too', async () => {
  await sandbox.reset();
  await sandbox.document('maintenance_sheet/data', maintenance);
  await openAppSignedIn();
  await waitFor(() => expect(isUnderMaintenance('MUTUAL_FUNDS')).toBe(true));
  act(() => navigate('MF_MANAGE_SIP'));
  // Funds are closed but not yet enabled for this user, so nothing leads away. Enabling them is
  // what makes the closure news.
  expect(currentRoute()?.name).toBe('MF_MANAGE_SIP');
  act(() => mergeField('authReducer', 'authState', { isMutualFundsEnabled: true }));
  await waitFor(() => expect(currentRoute()?.name).toBe('HOME'));
});

test('when funds close, only their own pages do', async () => {
  await openAppSignedIn(() => signInAs('9876543212'));
  await waitFor(() => expect(authState().isMutualFundsEnabled).toBe(true));
  // The third value is the route on which the user ends up: HOME for pages that belong to funds,
  // otherwise the page itself.
  const pages: [name: string, params: object, end: string][] = [
    ['TRADE', { symbol: 'btc' }, 'TRADE'],
    ['SUPPORT', { asset: 'MF' }, 'SUPPORT'],
    ['FD_HOME', { asset: 'FD' }, 'FD_HOME'],
    ['ASSET_HOLDINGS', { symbol: 'GOLD' }, 'HOME'],
    ['DYNAMIC', { pageName: 'RISK_PROFILE' }, 'HOME'],
    ['ORDERS', { asset: 'MF' }, 'HOME'],
  ];
  const ends: unknown[] = [];
  for (const [name, params] of pages) {
    // Takes the closure back first. Otherwise it would be no news for the next page, and nobody
    // would be led home.
    act(() => setEntries({ maintenanceBottomSheetData: undefined }));
    act(() => navigateAndReset('DASHBOARD'));
    act(() => navigate<string>(name, params));
    act(() => setEntries({ maintenanceBottomSheetData: maintenance }));
    // The way home is taken in a setTimeout, which must have run before the route is read.
    await act(() => sleep(0));
    ends.push(currentRoute()?.name);
  }
  expect(ends).toEqual(pages.map(([, , end]) => end));
});
