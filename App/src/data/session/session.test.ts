import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { calculatedENV } from '@/core/config/settings';
import { device } from '@/core/platform/device';
import { credentials } from '@/core/storage/credentials';
import { Storage } from '@/core/storage/storage';
import { GET_HOME_INITIAL_LOAD_DATA } from '@/data/catalogue/start';
import { client } from '@/data/graphql/client';
import { fetchResponse } from '@/data/rest/fetchResponse';
import { asUser } from '@/data/rest/tokenHeaders';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { sandbox, signInForTest, unlockForTest } from '@/testing/sandbox';
import { onSession } from './events';
import { fetchNewAccessToken } from './refresh';
import { authState, getAuth, handleLogout, unlock } from './session';

const REFRESH = '/auth/api/v1/new_access_token';
const USER_INFO = '/api/v1/custody-wallet-user/get-user-info';
const VERIFY_PIN = '/auth/api/v1/verify/pin';

const userInfo = () =>
  fetchResponse({ url: `${calculatedENV('OV_CLIENT_API_URL')}${USER_INFO}`, headers: asUser });
const homeData = (nr = 0) =>
  client.query({ query: GET_HOME_INITIAL_LOAD_DATA, variables: { params: { nr } }, fetchPolicy: 'no-cache' });

/** Late enough for the access token to be due, though the sandbox still takes it. */
const whenTokenIsDue = () => vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 700_000 });

let unlocked: string;
beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  unlocked = authState().access_token;
  // tokens of another length of life differ, even when they are made in the same second
  await sandbox.reset(901);
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('requests that start together when the token is due share one refresh and carry its token', async () => {
  whenTokenIsDue();
  await Promise.all(Array.from({ length: 10 }, (_, i) => (i % 2 ? userInfo() : homeData(i))));
  expect(await sandbox.arrived(REFRESH)).toHaveLength(1);
  const { access_token } = authState();
  expect(access_token).not.toBe(unlocked);
  const sent = [...(await sandbox.arrived(USER_INFO)), ...(await sandbox.arrived('getHomeInitialLoadData'))];
  expect(sent.map(({ headers }) => headers['x-auth-key'])).toEqual(Array(10).fill(access_token));
  // the broker of Indian stocks learns of it, too
  await vi.waitFor(async () => {
    const [told] = await sandbox.arrived('/ie/auth/api/v1/UpdateAccessToken/1.0.0');
    expect(told).toMatchObject({
      headers: { 'x-auth-key': access_token },
      args: { request: { appID: 'ie1' } },
    });
  });
});

test.each([{ kind: 'drop' }, { kind: 'status', status: 503 }])(
  'a refresh that fails by %j is no refusal: the request fails unsent, and the user stays signed in',
  async (fault) => {
    const before = authState();
    await sandbox.fault({ path: REFRESH, ...fault });
    whenTokenIsDue();
    expect(await userInfo()).toMatchObject({ success: false });
    await expect(homeData()).rejects.toThrow();
    expect(await sandbox.arrived(USER_INFO)).toEqual([]);
    expect(await sandbox.arrived('getHomeInitialLoadData')).toEqual([]);
    expect(authState()).toEqual(before);
  },
);

test('a refused refresh locks the app', async () => {
  const { refresh_token } = authState();
  await sandbox.fault({ path: REFRESH, kind: 'status', status: 401 });
  expect(await fetchNewAccessToken()).toBe('');
  expect(authState()).toMatchObject({ access_token: '', refresh_token });
});

test('answers that arrive after the user has signed out change nothing', async () => {
  for (const path of [REFRESH, VERIFY_PIN]) await sandbox.fault({ path, kind: 'delay', ms: 300 });
  const late = Promise.all([fetchNewAccessToken().catch(() => 'dropped'), unlockForTest()]);
  await vi.waitFor(async () => expect(await sandbox.arrived(VERIFY_PIN)).toHaveLength(1));
  await handleLogout();
  expect(await late).toEqual(['dropped', false]);
  expect(authState()).toMatchObject({ access_token: '', refresh_token: '' });
  expect(await credentials.read('prevAt')).toBeNull();
});

test('a 401 locks the app once, and only when it is the present token that was refused', async () => {
  const refused = vi.fn();
  onSession('refused', refused);
  await sandbox.fault({ path: USER_INFO, kind: 'status', status: 401 });
  const release = sandbox.hold(USER_INFO);
  const old = userInfo();
  await unlockForTest();
  release();
  expect(await old).toMatchObject({ success: false, errorfromserver: { errorCode: 401 } });
  expect(authState().access_token).not.toBe('');
  expect(refused).not.toHaveBeenCalled();

  await Promise.all([userInfo(), userInfo(), userInfo()]);
  expect(authState()).toMatchObject({ access_token: '', refresh_token: expect.stringContaining('.') });
  expect(refused).toHaveBeenCalledOnce();
});

test.each([200, 401])(
  'a GraphQL answer of status %i that refuses the token locks the app, too',
  async (status) => {
    const { refresh_token, userId } = authState();
    if (status === 401) await sandbox.fault({ operation: 'getHomeInitialLoadData', kind: 'status', status });
    else unlock({ access_token: `${unlocked}forged`, refresh_token, userId });
    await expect(homeData()).rejects.toThrow();
    expect(authState()).toMatchObject({ access_token: '', refresh_token });
    expect(await sandbox.arrived('getHomeInitialLoadData')).toHaveLength(1);
  },
);

test('a 401 of the sign-in service ends the session, but only of the tokens that it was sent', async () => {
  await sandbox.fault({ path: VERIFY_PIN, kind: 'status', status: 401 });
  const url = `${calculatedENV('OV_CLIENT_API_URL')}${VERIFY_PIN}`;
  await fetchResponse({ url, method: 'POST', headers: { 'X-Refresh-Token': 'of another session' } });
  expect(authState().access_token).toBe(unlocked);
  const headers = { 'X-Refresh-Token': 'SHOULD_SEND_REFRESH_TOKEN' };
  await fetchResponse({ url, method: 'POST', headers });
  expect(authState()).toMatchObject({ access_token: '', refresh_token: '' });
});

test('signing out leaves no token and no data, whichever step fails', async () => {
  Storage.setItem('homeLayout', '{}');
  vi.spyOn(Storage, 'clear').mockImplementationOnce(() => {
    throw new Error('disk');
  });
  const ended = vi.fn();
  onSession('ended', ended);
  await handleLogout();
  expect(authState()).toMatchObject({ access_token: '', refresh_token: '' });
  expect([await credentials.read('Refresh'), await credentials.read('prevAt')]).toEqual([null, null]);
  expect(ended).toHaveBeenCalledOnce();
});

const { platform } = device;
test.each<[string, () => unknown, outcome: 'signed in' | 'kept' | 'gone']>([
  ['goes on', () => {}, 'signed in'],
  ['has expired', () => vi.setSystemTime(Date.now() + 31 * 86_400_000), 'gone'],
  ['has ended with its tab', credentials.clear, 'gone'],
  [
    'the device does not let us read',
    () => vi.spyOn(credentials, 'read').mockRejectedValue(new Error('locked')),
    'kept',
  ],
  [
    'belongs to an app that was deleted',
    () => {
      // only an iPhone keeps the credentials then
      Object.assign(device, { platform: 'ios' });
      Storage.clear();
    },
    'gone',
  ],
])('the next start finds a session that %s: it is %3$s', async (_, happens, outcome) => {
  const { refresh_token } = authState();
  put('phoneNumber', { phoneNumber: '+919876543210' });
  Storage.setItem('currentSelectedENV', 'uat');
  vi.useFakeTimers();
  await happens();
  await Promise.all([getAuth(), vi.runAllTimersAsync()]);
  vi.restoreAllMocks();
  Object.assign(device, { platform });

  const isGone = outcome === 'gone';
  expect({
    signedIn: authState().refresh_token,
    token: await credentials.read('Refresh'),
    number: store.getState().phoneNumber.phoneNumber,
    isStored: (Storage.getItem('root') ?? '').includes('9876543210'),
    backend: Storage.getItem('currentSelectedENV'),
  }).toEqual({
    signedIn: outcome === 'signed in' ? refresh_token : '',
    token: isGone ? null : refresh_token,
    number: isGone ? '' : '+919876543210',
    isStored: !isGone,
    backend: 'uat',
  });
});

test('a start without a session ends none: a visitor keeps their place, but leaves no mobile number', async () => {
  await handleLogout();
  put('phoneNumber', { phoneNumber: '+919876543210' });
  Storage.setItem('ownHistory', '["a"]');
  const ended = vi.fn();
  const stop = onSession('ended', ended);
  await getAuth();
  expect([Storage.getItem('ownHistory'), ended.mock.calls]).toEqual(['["a"]', []]);
  expect([store.getState().phoneNumber.phoneNumber, Storage.getItem('root')]).toEqual(['', undefined]);
  stop();
});
