import { act, cleanup, render, waitFor } from '@testing-library/react';
import { Linking } from 'react-native';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { currentRoute, navigate } from '@/core/navigation/navigation';
import { client } from '@/data/graphql/client';
import { Refused, Unconfirmed } from '@/data/graphql/outcomes';
import { tellSession } from '@/data/session/events';
import { mergeField } from '@/data/store/put';
import { followSent, orderSent, requestSent } from '@/sdui/kit/followSent';
import { ordering } from '@/sdui/kit/gated';
import { doneBefore, openAfter, orderPlaced } from '@/sdui/kit/openAfter';
import { runAction } from '@/sdui/kit/runAction';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { installRegistries } from '@/shell/registries';
import { openScreens } from '@/testing/navigation';
import { Connected } from '@/testing/screen';
import { Links } from './Links';

beforeAll(installRegistries);
beforeEach(() => {
  tellSession('ended');
  mergeField('authReducer', 'authState', { refresh_token: 'a', access_token: 'b', isHomeKnown: true });
  history.replaceState(null, '', '/TRADEPREVIEW?symbol=btc');
});

/** Loads the page again, or another address, and opens the app as a browser does then. */
async function reload(
  name: string,
  address?: string,
  leave: () => void = () => void dispatchEvent(new Event('pagehide')),
) {
  leave();
  cleanup();
  if (address) history.replaceState(null, '', address);
  tellSession('ended');
  openScreens('HOME');
  vi.spyOn(Linking, 'getInitialURL').mockResolvedValue(location.href);
  render(<Links />, { wrapper: Connected });
  await waitFor(() => expect(currentRoute()?.name).toBe(name));
}

test.each([
  ['under way', 'SENT_EARLIER', () => new Promise(() => {})],
  ['without a clear answer', 'SENT_EARLIER', () => Promise.reject(new Unconfirmed('lost'))],
  ['answered', 'TRADEPREVIEW', () => Promise.resolve({})],
  ['refused', 'TRADEPREVIEW', () => Promise.reject(new Refused('The market is closed'))],
])('after a reload the page of an order that is %s leads to %s', async (_, page, order) => {
  openScreens('HOME', 'TRADEPREVIEW');
  followSent(order(), thisScreen(), orderSent);
  await sleep(0);
  await reload(page);
});

test('an order that is under way is known when the user opens another address meanwhile', async () => {
  openScreens('HOME', 'TRADEPREVIEW');
  followSent(new Promise(() => {}), thisScreen(), orderSent);
  await reload('WALLET', '/WALLET');
  const place = vi.fn();
  act(() => void ordering(place)());
  await waitFor(() => expect(currentRoute()?.name).toBe('SENT_EARLIER'));
  expect(place).not.toHaveBeenCalled();
});

/** The user goes to another app or tab, and comes back. */
function look(...states: DocumentVisibilityState[]) {
  const state = vi.spyOn(document, 'visibilityState', 'get');
  for (const next of states) {
    state.mockReturnValue(next);
    document.dispatchEvent(new Event('visibilitychange'));
  }
  state.mockRestore();
}

test.each<[what: string, leave: () => void]>([
  ['has dropped the page while the user was elsewhere', () => look('hidden')],
  ['has crashed', () => {}],
  ['has crashed after the user was elsewhere', () => look('hidden', 'visible')],
])('an order is not offered again by a browser that %s', async (_, leave) => {
  openScreens('HOME', 'TRADEPREVIEW');
  followSent(new Promise(() => {}), thisScreen(), orderSent);
  await reload('SENT_EARLIER', undefined, leave);
});

test.each<[road: string, order: () => unknown]>([
  [
    'a mutation of a layout',
    () => runAction('callAPI', { params: { queries: [{ name: 'buy', type: 'mutation' }] } }),
  ],
  [
    'a mutation of the app',
    () => runAction('callMutation', { Mutation: 'initFDOrder', variables: { data: {} } }),
  ],
  ['an order for a fund', () => runAction('mutualFundPaymentCardClick')],
])('after a reload the user reads that %s was sent', async (_, order) => {
  for (const way of ['mutate', 'query'] as const)
    vi.spyOn(client, way).mockReturnValue(new Promise<never>(() => {}));
  openScreens('HOME', 'TRADEPREVIEW');
  void order();
  await sleep(0);
  await reload('SENT_EARLIER');
});

test('a user who loads a closed page again reads what they have sent there', async () => {
  history.replaceState(null, '', '/SECURE_ACTION_VERIFY_PIN');
  openScreens('HOME', 'WALLET');
  followSent(new Promise(() => {}), thisScreen(), requestSent);
  await reload('SENT_EARLIER');
});

test('what was done before a reload is known to the first page after it, and to no other', async () => {
  history.replaceState(null, '', '/TRADEFEEDBACK');
  openScreens('HOME');
  act(() => openAfter(orderPlaced(), () => navigate('TRADEFEEDBACK')));
  await reload('ORDERS');
  expect(doneBefore(currentRoute()?.key)).toEqual(orderPlaced());
  act(() => navigate('TRADEFEEDBACK'));
  expect(doneBefore(currentRoute()?.key)).toBeUndefined();
});
