/*
 * Tests the market lists against a sandbox backend, from the merging of pages to the choice of
 * category. Most tests render a list or layout, change the store or the sandbox, and then compare
 * the symbols on screen or the requests that arrived. Because answers come asynchronously, they
 * wait for a text or a request before checking what must not have changed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { entries, setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';
import { toggleWatched } from '@/features/market/watchlist/watchlist';
import { installRegistries } from '@/shell/registries';
import { onlyEntries } from '@/testing/entries';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { screenForTest } from '@/testing/screen';
import { CategoryList } from './CategoryList';
import type { Category } from './category';
import { ExchangePillTabLayout } from './ExchangePillTabLayout';
import { ExchangeTabLayout } from './ExchangeTabLayout';
import { LoadedPillTabBody } from './LoadedPillTabBody';
import { withPage } from './pages';

beforeAll(installRegistries);
// Requests are counted from the start of a test, so the sandbox is reset before each one. Pepe
// begins with a positive change, which the tests of live lists then lower.
beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  onlyEntries({ allCoins: { pepe: { change_day: 1 } } });
});

/**
 * Gainers ask for the rows of the memes, so Pepe is among them and the filtering by change happens
 * in the app.
 */
const category = (key: string, attributes = {}, pagination?: object): Category => ({
  key,
  attributes,
  // a few coins are enough for these tests
  dataFetchDetails: {
    query: 'getMarketRows',
    params: { category: key === 'gainers' ? 'memes' : key },
    pagination,
  },
});
/**
 * The prefix "AssetCardLite " has 14 characters, so the slice leaves the coin symbol. The symbols
 * come in the order of the document, which lets tests check sorting too.
 */
const shown = () =>
  screen.queryAllByTestId(/^AssetCardLite /).map((row) => String(row.dataset.testid).slice(14));

test('a list loads page after page until there are no more', async () => {
  // a backend may write numbers as texts
  const pages = { isLoadMore: true, limit: 4, offset: '1' as unknown as number };
  render(<CategoryList category={category('memes', {}, pages)} />, screenForTest());
  await screen.findByText('Samoyedcoin');
  expect(shown()).toHaveLength(9);
  const asked = await sandbox.arrived('getMarketRows');
  // With 4 rows to a page, 9 rows take three requests: 4, 4 and 1. The short third page ends the
  // loading. The offset given as text must be counted as a number, since '1' + 1 would give '11'.
  expect(asked.map(({ args }) => args.offset)).toEqual([1, 2, 3]);
});

const row = (coinSymbol: string) => ({ attributes: { coinSymbol } });
const paged = category('all', {}, { isLoadMore: true, limit: 2, offset: 1 });
/**
 * The state after page 1 of a list with 2 rows to a page, to which most of the cases below add
 * page 2.
 */
const before = { rows: [row('btc'), row('eth')], page: 1, isComplete: false, since: 0 };
// The columns are the name, the category, the rows held, the page number, the symbols sent, the
// expected rows and whether the list is complete. Coins already held are left out, but repeats
// within one page stay. A full page with one new coin leaves the list open, whereas a page that is
// short or brings nothing new completes it.
test.each([
  ['a whole page', paged, before, 2, ['sol', 'xrp'], 'btc eth sol xrp', false],
  ['one of its coins was there already', paged, before, 2, ['eth', 'xrp'], 'btc eth xrp', false],
  ['two rows for the same coin', paged, before, 2, ['sol', 'sol'], 'btc eth sol sol', false],
  ['a short page', paged, before, 2, ['sol'], 'btc eth sol', true],
  ['an empty one', paged, before, 2, [], 'btc eth', true],
  ['the same again', paged, before, 2, ['btc', 'eth'], 'btc eth', true],
  ['the first one anew', paged, before, 1, ['sol', 'xrp'], 'sol xrp', false],
  ['a list without pages', category('all'), undefined, 1, ['btc', 'eth'], 'btc eth', true],
])('%s', (_, list, held, page, sent, rows, isComplete) => {
  const next = withPage(list, held, page, sent.map(row));
  expect(next.rows.map(({ attributes }) => attributes?.coinSymbol).join(' ')).toBe(rows);
  expect(next.isComplete).toBe(isComplete);
});

test('a category keeps its first rows while the server has none, and a market without categories says so', async () => {
  await sandbox.fault({ operation: 'getMarketRows', kind: 'empty' });
  await sandbox.fault({ operation: 'getMarketCategories', kind: 'empty' });
  const brought = { ...category('memes'), subComponents: [row('btc')] };
  const { rerender } = render(<CategoryList category={brought} />, screenForTest());
  // The brought row is visible from the start, so the test first waits for an entry in
  // `marketTabData`; checking earlier would prove nothing about the empty answer.
  await vi.waitFor(() => expect(Object.keys(entries().marketTabData ?? {})).toHaveLength(1));
  expect(shown()).toEqual(['btc']);
  rerender(<ExchangePillTabLayout queryParams={{ query: 'getMarketCategories' }} isFocused />);
  await screen.findByText('No Result Found');
});

test('a gainer that loses leaves the list, and is back in its place when it gains again', async () => {
  render(<CategoryList category={category('gainers')} isLive />, screenForTest());
  await screen.findByText('Pepe');
  const all = shown();
  // `act` applies the store change and the rendering before it returns, so the next line can check
  // without waiting.
  const change = (change_day: number) => act(() => setEntries({ allCoins: { pepe: { change_day } } }));
  change(-0.01);
  expect(shown()).toEqual(all.filter((symbol) => symbol !== 'pepe'));
  // Zero is the boundary: a coin at -0.01 is hidden, and one at 0 is shown again in its old place.
  change(0);
  expect(shown()).toEqual(all);
});

test('a list does not change while another page covers it', async () => {
  const { wrapper, cover } = screenForTest();
  render(<CategoryList category={category('gainers')} isLive />, { wrapper });
  await screen.findByText('Pepe');
  cover(true);
  act(() => setEntries({ allCoins: { pepe: { change_day: -1 } } }));
  // The store already says that Pepe is losing, but the covered list keeps its rows until it is
  // uncovered.
  expect(shown()).toContain('pepe');
  cover(false);
  await vi.waitFor(() => expect(shown()).not.toContain('pepe'));
});

test('a user who comes back after some minutes gets a fresh list', async () => {
  await sandbox.fault({ operation: 'getMarketRows', kind: 'empty', times: 1 });
  const { wrapper, cover } = screenForTest();
  render(<CategoryList category={category('gainers')} />, { wrapper });
  await screen.findByText('No Result Found');
  // The clock is moved only for the moment of uncovering, when the age of the rows is judged. Each
  // call counts from the real time, so the minutes of successive calls do not add up.
  const comeBackAfter = (minutes: number) => {
    cover(true);
    const then = Date.now() + minutes * 60_000;
    const clock = vi.spyOn(Date, 'now').mockReturnValue(then);
    cover(false);
    clock.mockRestore();
  };
  comeBackAfter(1);
  comeBackAfter(6);
  await screen.findByText('Pepe');
  // Two requests in all: the first load and the return after 6 minutes. The return after 1 minute
  // asked for nothing.
  expect(await sandbox.arrived('getMarketRows')).toHaveLength(2);

  // without an answer the old rows stay
  await sandbox.fault({ operation: 'getMarketRows', kind: 'fail', status: 400, times: 1 });
  comeBackAfter(12);
  await vi.waitFor(async () => expect(await sandbox.arrived('getMarketRows')).toHaveLength(3));
  // The request has arrived, but its failure still has to reach the list. Without this pause the
  // checks below could pass before the failure was handled.
  await sleep(100);
  expect(shown()).toContain('pepe');
  expect(screen.queryByText('Try again')).toBeNull();
});

test('an order that the user chooses for one list also holds for the next one', async () => {
  const options = [
    { value: 'name', label: 'Name' },
    { value: 'phtl', label: 'Price' },
  ];
  const bottomFilter = {
    isFilter: true,
    title: 'Sort by',
    intialFilterStructure: { default: 'phtl', options },
  };
  const list = (key: string) => <CategoryList key={key} category={category(key, { bottomFilter })} />;
  const { rerender } = render(list('memes'), screenForTest());
  await vi.waitFor(() => expect(shown()[0]).toBe('wif'));
  fireEvent.click(await screen.findByText('Sort by'));
  fireEvent.click(screen.getByText('Name'));
  expect(shown()[0]).toBe('bonk');
  // The different `key` mounts a new list, so the chosen order can only carry over if it is kept
  // outside the component.
  rerender(list('gaming'));
  await vi.waitFor(() => expect(shown()[0]).toBe('tlm'));
  // One request for each list shows that this filter sorts the loaded rows without asking the
  // server again.
  expect(await sandbox.arrived('getMarketRows')).toHaveLength(2);
});

test('the server sorts the list anew, and the user can try again when that fails', async () => {
  const options = [
    { label: 'Market cap', queryDetails: {} },
    { label: 'Price', queryDetails: { sortKey: 'phtl' } },
  ];
  const headerFilter = { isFilter: true, title: 'Coins', intialFilterStructure: { options } };
  render(<CategoryList category={category('defi', { headerFilter })} />, screenForTest());
  await screen.findByText('Chainlink');
  // Set after the first load, the fault hits only the request for the new order; `times: 1` lets
  // the retry succeed.
  await sandbox.fault({ operation: 'getMarketRows', kind: 'fail', times: 1 });
  fireEvent.click(screen.getByLabelText('Sorted by Market cap'));
  // The old rows stay on screen while the new order is awaited, so Chainlink is still first.
  expect(shown()[0]).toBe('link');
  fireEvent.click(await screen.findByText('Try again'));
  // The retry must repeat the request with the chosen sort key, or the first row would not change.
  await vi.waitFor(() => expect(shown()[0]).toBe('yfi'));
});

test('a coin joins the watchlist when the user stars it, and leaves when they take the star off', async () => {
  render(<CategoryList category={category('watchlist')} />, screenForTest());
  await screen.findByText('Solana');
  await act(() => toggleWatched('doge'));
  await screen.findByText('Dogecoin');
  // A newly starred coin goes to the front, and the coins that were there keep their order.
  expect(shown()).toEqual(['doge', 'eth', 'sol', 'link']);
  await act(() => toggleWatched('sol'));
  expect(shown()).toEqual(['doge', 'eth', 'link']);
});

test('another page can open a category, before or after the categories have loaded', async () => {
  // Only the tabs matter here, so the lists may stay empty.
  await sandbox.fault({ operation: 'getMarketRows', kind: 'empty' });
  // The wish is stored before the layout is mounted, so it has to wait for the categories.
  put('market', { categoryKey: 'losers' });
  render(<ExchangeTabLayout queryParams={{ query: 'getMarketCategories' }} />, screenForTest());
  const open = () => document.querySelector('[role=tab][aria-selected=true]')?.ariaLabel;
  await vi.waitFor(() => expect(open()).toBe('Losers'));
  expect(store.getState().market.categoryKey).toBe('');
  // A key that no category has leaves the open tab as it is.
  act(() => put('market', { categoryKey: 'unheard of' }));
  expect(open()).toBe('Losers');
  act(() => put('market', { categoryKey: 'all' }));
  expect(open()).toBe('All');
});

test('the filter for mutual funds applies to all lists of funds, but not to coins', async () => {
  const queryParams = { category: ['risk'], subCategory: 'Low,' };
  setEntries({ filterDynamicParams: { isFilter: true, params: { queryParams } } });
  render(<LoadedPillTabBody item={category('memes')} isFocused />, screenForTest());
  await screen.findByText('Samoyedcoin');
  // This category is known to be of funds by its query alone. It has no parameters of its own, so
  // the filter's values are all that is sent.
  const funds = { key: 'funds', dataFetchDetails: { query: 'fetchMutualFundsAssetData' } };
  render(<LoadedPillTabBody item={funds} isFocused />, screenForTest());
  await vi.waitFor(async () =>
    expect((await sandbox.arrived('fetchMutualFundsAssetData')).map(({ args }) => args.params)).toEqual([
      queryParams,
    ]),
  );
  // Here the tenant in the parameters marks the category as one of funds, and the request carries
  // these parameters together with those of the filter.
  const params = { context: { tenant: 'MUTUAL_FUNDS' } };
  const others = { key: 'others', dataFetchDetails: { query: 'getFundsOfHouse', params } };
  render(<LoadedPillTabBody item={others} isFocused />, screenForTest());
  await vi.waitFor(async () =>
    expect((await sandbox.arrived('getFundsOfHouse')).map(({ args }) => args.params)).toEqual([
      { ...params, ...queryParams },
    ]),
  );
});
