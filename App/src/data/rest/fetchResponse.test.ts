import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { calculatedENV } from '@/core/config/settings';
import { accessRefused, authState, handleLogout } from '@/data/session/session';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { fetchResponse } from './fetchResponse';
import { asLockedUser, asUser } from './tokenHeaders';

const path = '/api/v1/custody-wallet-user/get-user-info';
const url = `${calculatedENV('OV_CLIENT_API_URL')}${path}`;

beforeAll(signInForTest);
beforeEach(() => sandbox.reset());

test.each([
  [403, 'Network Error. Please try switching between mobile data and WiFi and try again'],
  [504, 'Network Error. Please try again later'],
  [503, 'Service Temporarily Unavailable. Please try again later'],
  [409, `${path} answers 409, as switched on`],
])('status %i says: %s', async (status, msg) => {
  await sandbox.fault({ path, kind: 'status', status });
  expect(await fetchResponse({ url, headers: asUser })).toMatchObject({
    success: false,
    msg,
    errorfromserver: { errorCode: status, response: { success: false } },
  });
});

test.each([
  [
    'no connection',
    () => Promise.reject(new TypeError('failed')),
    'Something went wrong. Please try again later',
  ],
  ['no JSON', async () => new Response('<html>'), 'Something went wrong. Please try again later'],
  ['nothing', async () => new Response('null'), 'Something went wrong. Please try again later'],
  [
    'a refusal that calls itself a success',
    async () => new Response('{"success":true,"msg":"No"}', { status: 400 }),
    'No',
  ],
  [
    'no answer for half a minute',
    () => new Promise<Response>(() => {}),
    'Request Timed out. Please try switching your Internet Connection',
  ],
])('%s is an answer, too', async (_, answer, msg) => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', answer);
  const [envelope] = await Promise.all([fetchResponse({ url }), vi.advanceTimersByTimeAsync(30_000)]);
  expect(envelope).toMatchObject({ success: false, msg });
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('the tokens go to our services only', async () => {
  const headers = { ...asUser, 'X-Refresh-Token': 'SHOULD_SEND_REFRESH_TOKEN' };
  await fetchResponse({ url, headers });
  // the same sandbox under a name that no setting knows
  await fetchResponse({ url: url.replace('127.0.0.1', 'localhost'), headers });
  const sent = (await sandbox.arrived(path)).map((each) => each.headers);
  const { access_token, refresh_token } = authState();
  expect(sent).toMatchObject([
    { 'x-auth-key': access_token, 'x-refresh-token': refresh_token },
    { 'x-auth-key': '', 'x-refresh-token': '' },
  ]);
});

test.each([
  ['the PIN page names another host', 'https://pins.example/verify', 'pinPage', true],
  ['anybody else names it', 'https://pins.example/verify', undefined, false],
  ['it only begins like ours', `${new URL(url).origin}.example/verify`, undefined, false],
  ['the way there is open to all', 'http://pins.example/verify', 'pinPage', false],
] as const)('when %s, the refresh token goes there: %4$s', async (_, url, trust, goes) => {
  const send = vi.fn(async (_address: string, _options: RequestInit) => new Response('{}'));
  vi.stubGlobal('fetch', send);
  await fetchResponse({ url, headers: { ...asUser, 'X-Refresh-Token': 'SHOULD_SEND_REFRESH_TOKEN' } }, trust);
  vi.unstubAllGlobals();
  expect(send.mock.lastCall?.[1].headers).toMatchObject({
    'X-Auth-Key': '',
    'X-Refresh-Token': goes ? authState().refresh_token : '',
  });
});

test('parameters travel encoded in the address, and only there', async () => {
  const params = { name: 'a b&c=d', page: 2 };
  await fetchResponse({ url, params });
  await fetchResponse({ url: `${url}?x=1`, method: 'get', params, data: { unsent: true } });
  const sent = (await sandbox.arrived(path)).map((each) => each.args);
  expect(sent).toEqual([
    { name: 'a b&c=d', page: '2' },
    { name: 'a b&c=d', page: '2', x: '1' },
  ]);
});

test('a call carries the tokens of the moment, though the user signs out in the next one', async () => {
  await sandbox.reset();
  const { refresh_token } = authState();
  const call = fetchResponse({ url, headers: asLockedUser });
  await Promise.all([call, handleLogout()]);
  const [sent] = await sandbox.arrived(path);
  expect(sent?.headers).toMatchObject({ 'x-auth-key': refresh_token });
});

test.each([
  ['signs out', 'a change stays here', handleLogout, {}, false],
  ['is locked out', 'a change stays here', () => accessRefused(authState().access_token), {}, false],
  ['signs out', 'the service hears of it', handleLogout, { isSignOut: true }, true],
])('when a user %s before a call could leave, %s', async (_, __, end, options, isSent) => {
  await signInForTest();
  const { refresh_token } = authState();
  const path = '/auth/api/v1/logout';
  // the device says that it has no connection, so that an address is tried first
  vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  const url = `${calculatedENV('OV_CLIENT_API_URL')}${path}`;
  const call = fetchResponse({ url, method: 'POST', headers: asLockedUser, ...options });
  await end();
  expect(await call).toMatchObject(isSent ? { status: 'success' } : { isUnsent: true });
  vi.restoreAllMocks();
  const sent = (await sandbox.arrived(path)).map(({ headers }) => headers['x-auth-key']);
  expect(sent).toEqual(isSent ? [refresh_token] : []);
});
