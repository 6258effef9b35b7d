import { act, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { currentRoute, navigate, rootState } from '@/core/navigation/navigation';
import { accessRefused, authState, handleLogout } from '@/data/session/session';
import { entries } from '@/data/store/entries';
import { store } from '@/data/store/store';
import { openLink } from '@/shell/links/openLink';
import { openApp, openAppSignedIn } from '@/testing/app';
import { sandbox, signInForTest, unlockForTest } from '@/testing/sandbox';
import { receivePush } from './pushMessages';

/** What the user sees of the app's notifications, the newest last. */
const shown: { title: string; body: string; onclick?: () => void }[] = [];

/** Stands in for the browser's own class. */
class Notifier {
  static permission = 'granted';
  title: string;
  body: string;
  close() {}
  constructor(title: string, { body }: { body: string }) {
    this.title = title;
    this.body = body;
    shown.push(this);
  }
}

beforeEach(async () => {
  shown.length = 0;
  vi.stubGlobal('Notification', Notifier);
  vi.spyOn(window, 'focus').mockReturnValue();
  await sandbox.reset();
});
afterEach(async () => {
  await act(handleLogout);
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

const notification = { title: 'Ethereum moves', body: 'up 5 %' };
const stack = () => rootState()?.routes.map(({ name }) => name);

/** A push arrives, and the user taps it. */
async function tap(data: object) {
  const before = shown.length;
  receivePush({ data: { ...data }, notification });
  await waitFor(() => expect(shown).toHaveLength(before + 1));
  await act(async () => shown.at(-1)?.onclick?.());
}

const lock = () => act(() => void accessRefused(authState().access_token));

const link = 'ovd://?navigation=CREATE_PRICE_ALERT&symbol=eth';
const ways = { 'a push': () => tap({ wzrk_dl: link }), 'a link': () => act(() => openLink(link)) };
const states = {
  'signed out': { open: openApp, getIn: signInForTest },
  locked: { open: () => openAppSignedIn().then(lock), getIn: unlockForTest },
  'in the middle of an order': { open: () => openAppSignedIn().then(() => act(() => navigate('TRADE'))) },
};

test.each(
  Object.entries(states).flatMap(([state, steps]) =>
    Object.entries(ways).map(([way, come]) => ({ way, state, come, getIn: undefined, ...steps })),
  ),
)('$way leads to its page on an app that is $state', async ({ come, open, getIn }) => {
  await open();
  const before = stack();
  await come();
  if (getIn) {
    await act(() => sleep(20));
    expect(stack()).toEqual(before);
    await act(async () => void (await getIn()));
  }
  await waitFor(() =>
    expect(currentRoute()).toMatchObject({ name: 'CREATE_PRICE_ALERT', params: { symbol: 'eth' } }),
  );
  // an order is still there on the way back
  expect(stack()?.slice(0, -1)).toEqual(getIn ? ['DASHBOARD'] : before);
});

test('a push to a page that is open beneath an order opens a new one above it', async () => {
  await openAppSignedIn();
  act(() => navigate('ASSET', { symbol: 'btc' }));
  act(() => navigate('TRADE'));
  await tap({ navigation: 'asset', params: '{"symbol":"eth"}' });
  await waitFor(() => expect(stack()).toEqual(['DASHBOARD', 'ASSET', 'TRADE', 'ASSET']));
  expect(currentRoute()?.params).toMatchObject({ symbol: 'eth' });
});

test('while the app is open, it shows push messages that have a text, but none of the support chat', async () => {
  receivePush({ notification: { ...notification, body: '' } });
  receivePush({ notification, data: { conversation_id: '1' } });
  receivePush({ notification, data: { aps: { conversationId: '1' } } });
  receivePush({ notification });
  await waitFor(() => expect(shown).toMatchObject([notification]));
});

test('pages learn whether the user allows notifications, also after a change in the settings', async () => {
  Notifier.permission = 'denied';
  await openAppSignedIn();
  await waitFor(() => expect(entries().isNotificationEnabled).toBe(false));
  expect(store.getState().user.notificationEnabled).toBe(false);
  Notifier.permission = 'granted';
});

test('a push leads to a page without the parameters that are null in it', async () => {
  await openAppSignedIn();
  await tap({ navigation: 'CREATE_PRICE_ALERT', params: '{"symbol":"eth","assetSymbol":null}' });
  await waitFor(() => expect(currentRoute()).toMatchObject({ params: { symbol: 'eth' } }));
  expect(currentRoute()?.params).toEqual({
    symbol: 'eth',
    navigation: 'CREATE_PRICE_ALERT',
    params: { symbol: 'eth' },
  });
});
