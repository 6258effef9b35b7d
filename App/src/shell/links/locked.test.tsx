import { act, screen, waitFor } from '@testing-library/react';
import { Platform } from 'react-native';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { sleep } from '@/core/async';
import { calculatedENV } from '@/core/config/settings';
import { currentRoute, rootState } from '@/core/navigation/navigation';
import { FETCH_DYNAMIC_LAYOUT } from '@/data/catalogue/pages';
import { GET_HOME_INITIAL_LOAD_DATA } from '@/data/catalogue/start';
import { CREATE_TRADE } from '@/data/catalogue/trading';
import { ask } from '@/data/graphql/ask';
import { send } from '@/data/graphql/send';
import { accessRefused, authState, handleLogout } from '@/data/session/session';
import { openBottomSheet } from '@/data/store/sheets';
import { fileDocument } from '@/features/kyc/check/fileDocument';
import { runAction } from '@/sdui/kit/runAction';
import { tellEnd } from '@/sdui/kit/tellFailure';
import { pageScript } from '@/shell/webpage/pageScript';
import { openAppSignedIn } from '@/testing/app';
import { sandbox, unlockForTest } from '@/testing/sandbox';
import { openLink, openPush } from './openLink';

let unlocked = '';
beforeEach(async () => {
  await sandbox.reset();
  await openAppSignedIn();
  unlocked = authState().access_token;
});
afterEach(async () => {
  Platform.OS = 'web';
  await act(handleLogout);
});

const lock = () => act(() => void accessRefused(authState().access_token));
const stack = () => rootState()?.routes.map(({ name }) => name);
const members = `${calculatedENV('VANTOR_WEB_ORIGIN')}/vantor`;

test.each([
  [
    'a page of the server',
    () => openLink('ovd://?navigation=NONAUTH_DYNAMIC&pageName=ENGINE'),
    'NONAUTH_DYNAMIC',
  ],
  ['the help', () => openLink(`${window.location.origin}/SUPPORT`), 'SUPPORT'],
  ['a foreign page', () => openLink('https://a.example/'), 'GENERIC_WEBVIEW'],
  ["the members' site", () => openLink(`ovd://GENERIC_WEBVIEW?webURL=${members}`), 'GENERIC_WEBVIEW'],
  ['a push', () => openPush({ navigation: 'SUPPORT' }), 'SUPPORT'],
])('%s waits for the unlock', async (_, open, page) => {
  lock();
  await act(async () => {
    await open();
    await sleep(20);
  });
  expect(stack()).toEqual(['LoginPin']);
  await act(unlockForTest);
  await waitFor(() => expect(currentRoute()?.name).toBe(page));
});

test('results are only shown once the owner of the phone has unlocked the app', async () => {
  lock();
  act(() => tellEnd('positive', 'Your coins are sold'));
  await act(() => sleep(20));
  expect(screen.queryByText('Your coins are sold')).toBeNull();
  await act(unlockForTest);
  await screen.findByText('Your coins are sold');
});

test('errors about the documents of the user are only shown after the unlock', async () => {
  const path = '/api/v1/kyc/add_user_document';
  await sandbox.fault({ path, kind: 'status', status: 409 });
  const release = sandbox.hold(path);
  const filing = fileDocument('PAN', 'N/A');
  await waitFor(async () => expect(await sandbox.arrived(path)).toHaveLength(1));
  lock();
  release();
  await act(() => filing);
  expect(screen.queryByText(/answers 409/)).toBeNull();
  await act(unlockForTest);
  await screen.findByText(/answers 409/);
});

test('a link that is pressed on a help page opens, but without signing the user in', async () => {
  lock();
  await act(() => runAction('checkExternalNotificationLink', { params: { link: 'https://a.example/' } }));
  expect(stack()).toEqual(['LoginPin', 'GENERIC_WEBVIEW']);
  Platform.OS = 'android';
  expect(pageScript(members, { takesTouches: true, isSignedIn: true })).not.toContain(
    authState().refresh_token,
  );
});

test('the lock closes the global sheet for good', async () => {
  act(() => openBottomSheet('completeKyc'));
  await screen.findByText('Forgetting Something?');
  lock();
  await waitFor(() => expect(screen.queryByText('Forgetting Something?')).toBeNull());
  await act(unlockForTest);
  expect(screen.queryByText('Forgetting Something?')).toBeNull();
});

// the mark tells these requests from those that the PIN page sends meanwhile
const MARK = 'of this test';
const order = { depositCoin: 'inr', destinationCoin: 'btc', offerReferenceId: MARK, depositCoinAmount: 100 };
const start = { params: { MARK } };
test.each([
  [
    'not with what a page asks for',
    'fetchDynamicLayout',
    () => ask(FETCH_DYNAMIC_LAYOUT, { page: MARK }),
    false,
  ],
  [
    'with what the app loads ahead',
    'getHomeInitialLoadData',
    () => ask(GET_HOME_INITIAL_LOAD_DATA, start, { isAheadOfPin: true }),
    true,
  ],
  ['not with an order', 'createTrade', () => send(CREATE_TRADE, order, { isAheadOfPin: true }), false],
])('the token of the last unlock goes %s', async (_, name, request, goes) => {
  lock();
  await request().catch(() => {});
  const sent = (await sandbox.arrived(name)).find(({ args }) => JSON.stringify(args).includes(MARK));
  expect(sent?.headers['x-auth-key']).toBe(goes ? unlocked : '');
});
