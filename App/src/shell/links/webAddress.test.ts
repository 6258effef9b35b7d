import { afterEach, expect, test } from 'vitest';
import { installRegistries } from '@/shell/registries';
import { webAddress } from './webAddress';

installRegistries();

const addressOf = (name: string, params: object) =>
  webAddress.getPathFromState?.({ routes: [{ name: 'DASHBOARD' }, { name, params }] }, undefined);

test.each([
  [
    'ASSET',
    { symbol: 'a&b', page: 2, isNew: true, order: { id: 1 }, navigation: 'ASSET' },
    '/ASSET?symbol=a%26b&page=2&isNew=true',
  ],
  ['KYC_OTP', { email: 'a@example.com', phoneNumber: '98765', ticket: 'x1' }, '/KYC_OTP'],
  ['MF_DIGIO', { kid: 'k', token: 't' }, '/MF_DIGIO'],
  [
    'GENERIC_WEBVIEW',
    { webURL: 'https://a.example/b?session=1', title: 'Help' },
    '/GENERIC_WEBVIEW?title=Help',
  ],
  ['PG', { paymentURL: 'https://a.example', amount: 5 }, '/PG'],
])('the address of %s tells what a reload needs, and no secret', (name, params, address) => {
  expect(addressOf(name, params)).toBe(address);
});

afterEach(() => history.replaceState(null, '', '/'));

test('while the app asks for the PIN, the address stays as it was, and on the same site', () => {
  history.replaceState(null, '', `${location.origin}///x?symbol=btc`);
  expect(addressOf('LoginPin', {})).toBe('/x?symbol=btc');
});
