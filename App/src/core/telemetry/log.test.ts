import { beforeEach, describe, expect, test, vi } from 'vitest';
import { engagement } from '@/core/platform/vendors/engagement';
import { type Port, recorded } from '@/core/platform/vendors/recorded';
import { identifyUser, startAnalytics } from './analytics';
import { commonlog, logEvent, logRecord, logService, resetGlobalScreenTime } from './log';
import { connectTelemetry } from './source';

const CLEVERTAP = Object.fromEntries(
  ['CRYPTO', 'MUTUAL_FUNDS', 'FIXED_DEPOSIT', 'INDIAN_STOCKS'].map((name) => [name, { id: `id ${name}` }]),
);
const componentState = { amount_main: { value: '500', error: '' }, plan: { list: [{ id: 7 }] } };

let before = 0;
beforeEach(() => {
  connectTelemetry({
    read: () => ({
      componentState,
      userId: 'u1',
      analyticsKeys: { CLEVERTAP },
    }),
  });
  before = recorded().length;
});
/** What the services were told since the test began, breadcrumbs aside: those wait for the connection's type. */
const told = (...ports: Port[]) =>
  recorded()
    .slice(before)
    .filter(({ port }) => (ports.length ? ports.includes(port) : port !== 'monitoring'))
    .map(({ port, call, args }) => [port, call, ...args]);

test.each([
  [undefined, ['CRYPTO'], ['crypto']],
  ['SUPER_APP', ['CRYPTO'], ['crypto']],
  ['mutual_fund', ['MUTUAL_FUNDS'], ['mutual_fund']],
  ['MUTUAL_FUNDS', ['MUTUAL_FUNDS'], ['mutual_fund']],
  ['FIXED_DEPOSIT', ['FIXED_DEPOSIT'], ['fixed_deposit']],
  ['indian_stock', ['INDIAN_STOCKS'], []],
  ['INDIAN_STOCKS', ['INDIAN_STOCKS'], []],
  ['lumeth', [], ['lumeth']],
  ['USST', [], ['crypto']],
  ['all', Object.keys(CLEVERTAP), ['lumeth', 'crypto', 'mutual_fund', 'fixed_deposit', 'indian_stock']],
])('an event for %s reaches its accounts and instances', (tenant, accounts, instances) => {
  logService({ name: 'Opened', tenant });
  expect(told('engagement').map(([, , account]) => account)).toEqual(accounts.map((name) => `id ${name}`));
  expect(told('analytics').map(([, , instance]) => instance)).toEqual(instances);
});

describe('an event', () => {
  test('goes to engagement, analytics and surveys in turn, each with its own properties', async () => {
    vi.useFakeTimers({ toFake: ['Date'] });
    resetGlobalScreenTime();
    vi.setSystemTime(Date.now() + 250);
    const name = 'Trade Page Loaded Successfully';
    logService({ name, allProperties: { page: 'all' }, amplitudeProperties: { page: 'own', tab: 1 } });
    vi.useRealTimers();

    expect(told()).toEqual([
      ['engagement', 'event', 'id CRYPTO', name, { page: 'all' }],
      ['analytics', 'event', 'crypto', name, { page: 'all', tab: 1, pageRenderTime: 250 }],
      ['surveys', 'track', name],
      ['surveys', 'identify', { userId: 'u1' }],
    ]);
    await vi.waitFor(() => expect(told('monitoring')).toHaveLength(1));
    expect(told('monitoring')[0]).toEqual([
      'monitoring',
      'breadcrumb',
      'loadEvent',
      { name, screenName: 'TRADE', pageRenderTime: 250, duration: 250, connectionType: expect.any(String) },
    ]);
  });

  test('reaches the other services when one fails', () => {
    vi.spyOn(console, 'warn').mockImplementation(() => {});
    const broken = vi.spyOn(engagement, 'event').mockImplementation(() => {
      throw new Error('no client');
    });
    logService({ name: 'Opened' });
    broken.mockRestore();
    expect(told('analytics', 'surveys').map(([port]) => port)).toEqual(['analytics', 'surveys', 'surveys']);
  });

  test('carries no secrets, wherever they hide', () => {
    const kept = { pin_code: '560001', otp_retries_remaining: 2, page: 'PIN' };
    const secrets = { enteredPin: '1', OTP: '2', access_token: '3', Password: '4', 'X-Auth-Key': '5' };
    const url = 'ovd://?id=1&resetToken=9&page=HOME';
    const properties = { ...kept, ...secrets, request: { id: 1, headers: { a: 6 }, refreshToken: '7', url } };
    logService({ name: 'Sent', allProperties: properties, amplitudeProperties: { pin: '8' } });
    commonlog('Failed', properties);

    const safe = { ...kept, request: { id: 1, url: 'ovd://?id=1&resetToken=&page=HOME' } };
    expect(told('engagement', 'analytics', 'crash')).toEqual([
      ['engagement', 'event', 'id CRYPTO', 'Sent', safe],
      ['analytics', 'event', 'crypto', 'Sent', safe],
      ['analytics', 'event', 'crypto', 'Failed', safe],
      ['crash', 'log', `Failed${JSON.stringify(safe)}`],
    ]);
  });
});

test('a layout names an event, its properties and those of the user', () => {
  logEvent({
    screen_name: 'Trade',
    component_name: 'Button',
    event_name: 'Pressed',
    event_properties: { shown: { type: 'amplitude', value: 1 }, amount: { value: 'old' } },
    state_identifiers: { amount: 'amount_main', plan: 'plan.list[0].id', gone: 'no.such' },
    user_properties: { Email: { value: 'a@b.c' }, city: { value: 'Pune' } },
  });
  expect(told('engagement', 'analytics')).toEqual([
    ['engagement', 'event', 'id CRYPTO', 'Trade Pressed', { amount: '500', plan: 7 }],
    ['analytics', 'event', 'crypto', 'Trade Pressed', { shown: 1, amount: '500', plan: 7 }],
    ['analytics', 'setUserProperties', 'crypto', { city: 'Pune' }],
    ['engagement', 'setProfile', 'id CRYPTO', { Email: 'a@b.c', city: 'Pune' }],
  ]);
});

test('a layout may set user properties without an event, or nothing at all', () => {
  logEvent({});
  logEvent(undefined);
  logRecord(undefined, { page: 'HOME' });
  expect(told()).toEqual([]);
  logEvent({ user_properties: { city: { value: 'Pune' } } });
  expect(told().map(([, call]) => call)).toEqual(['setUserProperties', 'setProfile']);
});

test('a record of the server wins over the properties of the screen', () => {
  const record = { name: 'Saved', tenant: 'mutual_fund', properties: { page: 'server' } };
  logRecord(record, { page: 'screen', step: 2 });
  expect(told('analytics')).toEqual([
    ['analytics', 'event', 'mutual_fund', 'Saved', { page: 'server', step: 2 }],
  ]);
});

test('an instance starts once its key is known, and then only once', () => {
  connectTelemetry({ read: () => ({}) });
  startAnalytics();
  expect(told('analytics').map(([, , instance]) => instance)).toEqual(['crypto']);
  const AMPLITUDE = { CRYPTO: 'other', MUTUAL_FUNDS: 'funds key' };
  connectTelemetry({ read: () => ({ analyticsKeys: { AMPLITUDE } }) });
  startAnalytics();
  startAnalytics();
  expect(told('analytics').map(([, , instance]) => instance)).toEqual(['crypto', 'mutual_fund']);
});

test('the analytics of mutual funds know a device by its user', () => {
  identifyUser('crypto', 'user-0123456789');
  identifyUser('mutual_fund', 'user-0123456789', { city: 'Pune' });
  expect(told('analytics', 'engagement')).toEqual([
    ['analytics', 'setUserId', 'crypto', 'user-0123456789'],
    ['engagement', 'login', 'id CRYPTO', { Identity: 'user-0123456789' }],
    ['analytics', 'setUserId', 'mutual_fund', 'user-0123456789'],
    ['analytics', 'setDeviceId', 'mutual_fund', 'user-01234'],
    ['engagement', 'login', 'id MUTUAL_FUNDS', { Identity: 'user-0123456789', city: 'Pune' }],
  ]);
});
