import { act, fireEvent, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { text } from '@/core/nodes';
import { Storage } from '@/core/storage/storage';
import { entries, setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { funds } from '@/features/funds/fragment';
import { kyc } from '@/features/kyc/fragment';
import { stocks } from '@/features/stocks/fragment';
import { trading } from '@/features/trading/fragment';
import { install } from '@/sdui/kit/registries';
import { onlyEntries } from '@/testing/entries';
import { backend, installEngine, stateNode } from '@/testing/pages';
import { screenForTest } from '@/testing/screen';
import { Dynamic, type DynamicProps } from './Dynamic';
import { type DynamicParams, tenantOfPage } from './dynamicRequest';
import { page as pages } from './fragment';

let server: ReturnType<typeof backend>;
let shown: ReturnType<typeof render>;
const { wrapper, cover } = screenForTest();

beforeEach(() => {
  installEngine(...funds, ...kyc, pages, ...stocks, trading);
  onlyEntries({});
  server = backend();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const page = (params: DynamicParams, more?: Partial<DynamicProps>) => (
  <Dynamic route={{ params }} {...more} />
);
const open = (...props: Parameters<typeof page>) => {
  shown = render(page(...props), { wrapper });
};
const params = () => server.asked.at(-1)?.variables.params;
const words = () => document.body.textContent;

test.each([
  ['RISK_PROFILE', { pageTenant: 'CRYPTO' }, 'MUTUAL_FUNDS'],
  ['IE_ASSET_PAGE', {}, 'INDIAN_STOCKS'],
  ['IE_ASSET_PAGE', { pageTenant: 'MUTUAL_FUNDS' }, 'MUTUAL_FUNDS'],
  ['IDENTITY_ADDITIONAL_DETAILS', { userStep: 2 }, ''],
])('%s with %j comes from the backend "%s"', (name, params, tenant) => {
  expect(tenantOfPage(name, params)).toBe(tenant);
});

test('a page is asked for with what the route and the component state say, and again for another user', async () => {
  onlyEntries({ amount_textInput_main: { value: '5', error: '' }, chosen: 'btc', coins: { btc: 7 } });
  open({
    pageName: 'ANY',
    timeout: { duration: 1 },
    handleBackDetails: {},
    stateIdentifiers: {
      amount: 'amount_textInput_main',
      coin: { stateKey: 'coins', mapperKey: 'chosen' },
    },
  });
  expect(params()).toMatchObject({ amount: '5', coin: 7, handleBackDetails: {}, isPTR: false });
  expect(params()).not.toHaveProperty('timeout');
  const initial = { amount_textInput_main: { value: '', error: '' } };
  await server.answer({ components: [text('Hello'), stateNode({ initialState: initial })] });
  act(() => setEntries({ amount_textInput_main: { value: '6', error: '' } }));
  expect(server.asked).toHaveLength(1);
  act(() => put('phoneNumber', { phoneNumber: '+919876543210' }));
  expect(server.asked).toHaveLength(2);
  expect(params()).toMatchObject({ amount: '6', userPhoneNumber: '+919876543210' });

  const initialState = { ...structuredClone(initial), limit: 9 };
  await server.answer({ components: [text('Hello again'), stateNode({ initialState })] });
  expect(words()).toBe('Hello again');
  expect(entries()).toMatchObject({ amount_textInput_main: { value: '6' }, limit: 9 });
});

test.each([
  ['name', { pageName: 'SECOND' }],
  ['coin', { pageName: 'COIN', symbol: 'eth' }],
])('another %s is another page', async (_, next) => {
  open({ pageName: 'COIN', symbol: 'btc' });
  await server.answer({ components: [text('First')] });
  shown.rerender(page(next));
  expect(words()).not.toContain('First');
  await server.answer({ components: [text('Second')] });
  expect(words()).toBe('Second');
});

test('a page that another screen has changed loads again once the user is back, and only its own request is done', async () => {
  open({ pageName: 'ANY', isPtrReqForPages: ['B'] });
  await server.answer({
    pageName: 'A',
    components: [text('Old')],
    pageAttributes: { paramsOnReload: { step: 2 } },
  });
  cover(true);
  act(() => onlyEntries({ refetch_pages: ['A', 'B', 'A'], 'refetch-page-name': 'C' }));
  expect(server.asked).toHaveLength(1);
  cover(false);
  expect(server.asked).toHaveLength(2);
  expect(params()).toMatchObject({ isPTR: true, step: 2 });
  await server.answer({ pageName: 'A', components: [text('New')] });
  expect(words()).toBe('New');
  expect(entries()).toEqual({ refetch_pages: ['B', 'A'], 'refetch-page-name': 'C' });
});

const itselfAgain = { name: 'refetchPage', params: { pageName: 'A' } };
const onceAnswered = { success: 'refetchPage', callbackParams: itselfAgain.params };
test.each([
  ['at once', itselfAgain, 1],
  [
    'after an answer',
    { name: 'callAPI', params: { params: { queries: [{ name: 'any' }], callBack: onceAnswered } } },
    2,
  ],
])(
  'a page that asks for itself %s when it begins loads once, and again when others ask',
  async (_, action, calls) => {
    open({ pageName: 'ANY' });
    await server.answer({ pageName: 'A', components: [text('Hello')], onInit: { actions: [action] } });
    if (calls > 1) await server.answer({});
    expect(server.asked).toHaveLength(calls);
    act(() => setEntries({ 'refetch-page-name': 'A' }));
    expect(server.asked).toHaveLength(calls + 1);
  },
);

test('a page inside itself is left out', async () => {
  open({ pageName: 'ANY' });
  const itself = { type: 'dynamicComponent', attributes: { route: { params: { pageName: 'ANY' } } } };
  await server.answer({ components: [text('Hello'), itself] });
  expect(server.asked).toHaveLength(1);
  expect(words()).toBe('Hello');
});

test('the order pad that was fetched beforehand is there without a request: its first screenful and its footer, then the rest', () => {
  vi.useFakeTimers();
  const rows = Array.from({ length: 20 }, (_, i) => text(`${i} `));
  const pageAttributes = { stickyFooterIndex: 0 };
  Storage.writeJson('orderBuyLayout_btc', { pagename: 'trade', components: rows, pageAttributes });
  const pad = { pageName: 'TRADE_FORM_V2', symbol: 'btc' };
  open({ ...pad, mode: 'BUY' });
  const numbers = () => words()?.trim().split(' ').map(Number);
  expect(numbers()).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 19]);
  act(() => vi.advanceTimersByTime(50));
  expect(numbers()).toHaveLength(19);
  act(() => vi.advanceTimersByTime(50));
  expect(numbers()).toHaveLength(20);
  expect(server.asked).toHaveLength(0);

  shown.rerender(page({ ...pad, mode: 'SELL' }));
  expect(server.asked).toHaveLength(1);
  // the stored page of one coin is not shown for another
  shown.rerender(page({ ...pad, symbol: 'eth', mode: 'BUY' }));
  expect(server.asked).toHaveLength(2);
});

test('a tab asks when it is first shown', () => {
  open({ page: 'ANY' }, { tab: 'Coins', isFocused: false });
  expect(server.asked).toHaveLength(0);
  for (const isFocused of [true, false, true])
    shown.rerender(page({ page: 'ANY' }, { tab: 'Coins', isFocused }));
  expect(server.asked).toHaveLength(1);
  expect(entries().currentDynamicTab).toBe('Coins');
});

test('when a page takes too long another one opens, and the back key opens the page that the route names', async () => {
  vi.useFakeTimers();
  const goToPage = vi.fn();
  install([{ actions: { goToPage } }]);
  const timeout = { duration: 3000, onTimeout: { name: 'goToPage', params: { page: 'HELP' } } };
  open({ pageName: 'ANY', timeout, handleBackDetails: { previousPage: 'HOME', name: 'unknown' } });
  act(() => vi.advanceTimersByTime(3000));
  expect(goToPage.mock.lastCall?.[0]).toEqual({ page: 'HELP', params: {} });
  fireEvent.keyDown(window, { key: 'Escape' });
  expect(goToPage.mock.lastCall?.[0]).toMatchObject({ page: 'HOME' });

  open({ pageName: 'SWIFT', timeout });
  await server.answer({ components: [] });
  act(() => vi.advanceTimersByTime(3000));
  expect(goToPage).toHaveBeenCalledTimes(2);
});

test.each([{ uri: 'nowhere' }, 'nowhere'])(
  'an intro (%j) comes before the page, but one that cannot be played does not keep it away',
  async (source) => {
    vi.useFakeTimers();
    open({ pageName: 'ANY', lottieParams: { isLottieView: true, source } });
    await server.answer({ components: [text('Hello')] });
    expect(words()).toBe('');
    act(() => vi.advanceTimersByTime(10_000));
    expect(words()).toBe('Hello');
  },
);
