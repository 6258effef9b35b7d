import { afterEach, expect, test } from 'vitest';
import { mergeField } from '@/data/store/put';
import { installRegistries } from '@/shell/registries';
import { readOwnLink } from './target';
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
  [
    'DYNAMIC',
    { page: 'IE_DEPOSIT_FEEDBACK', params: { deposit_id: 7, account: '1' } },
    '/DYNAMIC?page=IE_DEPOSIT_FEEDBACK&params.deposit_id=7',
  ],
  ['PG', { paymentURL: 'https://a.example', amount: 5 }, '/PG'],
])('the address of %s tells what a reload needs, and no secret', (name, params, address) => {
  expect(addressOf(name, params)).toBe(address);
});

const fundOrders = { navigation: 'ORDERS', asset: 'MF', assetType: 'MUTUAL_FUNDS', activeTab: 'open' };
test.each([
  ['SUCCESS', { asset: 'MUTUAL_FUNDS', amount: 500 }, fundOrders],
  ['SUCCESS', { asset: 'USST', flowType: 'withdraw' }, { navigation: 'TRANSACTION_HISTORY', asset: 'USST' }],
  ['SUCCESS', { flowType: 'deposit' }, { navigation: 'TRANSACTION_HISTORY' }],
  ['TRADEFEEDBACK', { pageName: 'TradeFeedback', symbol: 'btc' }, { navigation: 'ORDERS' }],
  ['TRADEFEEDBACK', { pageName: 'USStockFeedback' }, { navigation: 'ASSET_ORDERS', assetType: 'us_stock' }],
  ['TRADEFEEDBACK', { pageName: 'MutualFundTradeFeedbackV2' }, fundOrders],
  [
    'DYNAMIC',
    { page: 'IE_DEPOSIT_FEEDBACK', params: { deposit_id: 7 } },
    { navigation: 'DYNAMIC', page: 'IE_DEPOSIT_FEEDBACK', params: { deposit_id: '7' } },
  ],
])(
  'after a reload, the page %s about the result of %j leads to where that can be found',
  (name, params, target) => {
    expect(readOwnLink(location.origin + addressOf(name, params))).toEqual(target);
  },
);

afterEach(() => history.replaceState(null, '', '/'));

test('an invitation stays in the address until the new user has signed in', () => {
  history.replaceState(null, '', '/?x=1&ref_tag=a%26b');
  const help = { ref_tag: 'of a reload', page: 2 };
  expect(addressOf('PHONE', {})).toBe('/PHONE?ref_tag=a%26b');
  expect(addressOf('SUPPORTTOPICS', help)).toBe('/SUPPORTTOPICS?page=2&ref_tag=a%26b');
  mergeField('authReducer', 'authState', { refresh_token: 'a' });
  expect(addressOf('SUPPORTTOPICS', help)).toBe('/SUPPORTTOPICS?page=2');
  mergeField('authReducer', 'authState', { refresh_token: '' });
});

test('while the app asks for the PIN, the address stays as it was, and on the same site', () => {
  history.replaceState(null, '', `${location.origin}///x?symbol=btc`);
  expect(addressOf('LoginPin', {})).toBe('/x?symbol=btc');
});
