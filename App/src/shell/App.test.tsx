import { act, fireEvent, render, screen, waitFor, within } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { currentRoute, navigate, rootState } from '@/core/navigation/navigation';
import { credentials } from '@/core/storage/credentials';
import { handleLogout, signIn, unlock } from '@/data/session/session';
import type { DashboardTabEntry } from '@/data/store/dashboard';
import { setEntries } from '@/data/store/entries';
import { mergeField, put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { openApp, openAppSignedIn } from '@/testing/app';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { App } from './App';
import { openLink } from './links/openLink';
import { routesFor } from './routes/routes';

vi.mock('./routes/routes', async (original) => {
  const real = await original<typeof import('./routes/routes')>();
  return { ...real, routesFor: vi.fn(real.routesFor) };
});

const TOKEN = 'x.eyJ2YWxpZGl0eSI6OTk5OTk5OTk5OX0=.x';
const stack = () => rootState()?.routes.map(({ name }) => name);
/** The tabs of the app, which lie below those of its pages. */
const tabs = () =>
  within(screen.getAllByRole('tablist').at(-1)!)
    .getAllByRole('tab')
    .map((tab) => tab.textContent);

beforeEach(() => sandbox.reset());
afterEach(() => act(handleLogout));

test('the app goes from the first screen to the tabs and back, and prices do not draw the stack again', async () => {
  await openAppSignedIn();
  await screen.findByRole('tab', { name: 'Home' });
  expect(tabs()).toEqual(['Home', 'Market', 'Portfolio', 'Vantor', 'Rewards']);
  await waitFor(() => expect(store.getState().authReducer.authState.isUserKnown).toBe(true));

  const outOfReach = () => document.querySelectorAll('[inert]').length;
  expect(outOfReach()).toBe(0);
  fireEvent.click(screen.getByRole('tab', { name: 'Market' }));
  expect(currentRoute()?.name).toBe('MARKET');
  // the page of the other tab stays in the document
  expect(outOfReach()).toBe(1);

  const drawn = vi.mocked(routesFor).mock.calls.length;
  for (const buy_rate of [1, 2, 3]) act(() => setEntries({ allCoins: { btc: { buy_rate } } }));
  expect(vi.mocked(routesFor).mock.calls.length).toBe(drawn);

  act(() => navigate('SUPPORT'));
  await act(handleLogout);
  expect(stack()).toEqual(['PHONE']);
});

test('a new user begins with the choice of a PIN, and goes on to the tabs', async () => {
  await openApp();
  await act(() => signIn(TOKEN, true));
  expect(stack()).toEqual(['REGISTER_ACTIVITY_PIN']);
  act(() => void unlock({ access_token: TOKEN, refresh_token: TOKEN, userId: 'u1' }));
  expect(stack()).toEqual(['DASHBOARD']);
});

test('a link waits until the user may see its screen', async () => {
  await openApp();
  await act(() => openLink('ovd://?navigation=SUPPORT'));
  await waitFor(() => expect(stack()).toEqual(['PHONE', 'SUPPORT']));
  await act(() => openLink('ovd://?navigation=WALLET'));
  expect(stack()).toEqual(['PHONE', 'SUPPORT']);
  await act(signInForTest);
  await waitFor(() => expect(stack()).toEqual(['DASHBOARD', 'WALLET']));
});

test('with a session from the last launch the app opens at the PIN, never first at the sign-in', async () => {
  await credentials.write('Refresh', TOKEN);
  vi.mocked(routesFor).mockClear();
  render(<App />);
  await screen.findByText('Enter Your PIN');
  await waitFor(() => expect(stack()).toEqual(['LoginPin']));
  expect(new Set(vi.mocked(routesFor).mock.calls.map(([state]) => state))).toEqual(new Set(['locked']));
});

test('the server chooses the tabs, and wrong entries leave no gap', async () => {
  await openAppSignedIn();
  const send = (dashboardConfig: (Partial<DashboardTabEntry> | null)[]) =>
    act(() => put('dashboard', { dashboardConfig: dashboardConfig as DashboardTabEntry[] }));
  send([
    { id: 'market', name: 'MARKET', displayName: 'Prices' },
    { id: 'toString', name: 'X', displayName: 'X' },
    null,
    { id: 'learn', name: 'MARKET', displayName: 'Twice' },
    { id: 'genericWebView', name: 'VANTOR_WEBVIEW', displayName: 'Vantor', isIcon: true, iconSrc: '/x.png' },
  ]);
  expect(tabs()).toEqual(['Prices', 'Vantor']);
  fireEvent.click(screen.getByRole('tab', { name: 'Vantor' }));
  expect(screen.queryByRole('tab')).toBeNull();

  send([]);
  act(() => navigate('HOME'));
  expect(tabs()).toEqual(['Home', 'Market', 'Portfolio', 'Vantor', 'Rewards']);
  act(() => mergeField('authReducer', 'authState', { isMutualFundsEnabled: true }));
  expect(tabs()).toEqual(['Learn', 'Home', 'Rewards']);
});

test('the analytics accounts are loaded again after a sign-out', async () => {
  await openApp();
  const accounts = () => Object.keys(store.getState().user.analyticsKeyData.AMPLITUDE ?? {});
  await waitFor(() => expect(accounts()).toEqual(['CRYPTO', 'MUTUAL_FUNDS']));
  await act(handleLogout);
  await waitFor(() => expect(accounts()).toEqual(['CRYPTO', 'MUTUAL_FUNDS']));
});
