import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LayoutNode } from '@/core/layout';
import { handleLogout } from '@/data/session/session';
import { setEntries } from '@/data/store/entries';
import { store } from '@/data/store/store';
import { addToastHost } from '@/design-system/sheets/toasts';
import { onlyEntries } from '@/testing/entries';
import { backend } from '@/testing/pages';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected, onScreen } from '@/testing/screen';
import { useWatchedRows } from './useWatchedRows';
import { adoptWatchlist, loadWatchlist, toggleWatched } from './watchlist';
import { useUpdateWatchlist, useWatchlistRealtime } from './watchlistHooks';

const watched = () => store.getState().assets.watchlistAssets;
const arrived = async (name: string) => (await sandbox.arrived(name)).map(({ args }) => args);

beforeEach(async () => {
  await handleLogout();
  await sandbox.reset();
  await signInForTest();
  onlyEntries({});
});

test('a star changes at once, and the change is still there when the list is loaded again', async () => {
  await loadWatchlist();
  expect(watched()).toEqual(['eth', 'sol', 'link']);
  const done = toggleWatched('doge');
  expect(watched()).toEqual(['doge', 'eth', 'sol', 'link']);
  await done;
  await toggleWatched('eth');
  await loadWatchlist();
  expect(watched()).toEqual(['doge', 'sol', 'link']);
});

test('a star changes back when the server refuses the change, and the user is told', async () => {
  const toasts = vi.fn();
  addToastHost((toast) => toast && toasts(toast.props?.title));
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await loadWatchlist();
  await sandbox.fault({ operation: 'toggleWatchlist', kind: 'fail', times: 1 });
  const done = toggleWatched('sol');
  expect(watched()).toEqual(['eth', 'link']);
  await done;
  expect(watched()).toEqual(['eth', 'sol', 'link']);
  expect(toasts).toHaveBeenCalledWith('Error in removing from watchlist');
});

test('after quick changes the last one counts, with one request at a time', async () => {
  await loadWatchlist();
  await sandbox.fault({ operation: 'toggleWatchlist', kind: 'delay', ms: 150, times: 1 });
  const all = ['doge', 'doge', 'doge', 'eth', 'ada', 'ada'].map(toggleWatched);
  expect(watched()).toEqual(['doge', 'sol', 'link']);
  await Promise.all(all);
  expect(watched()).toEqual(['doge', 'sol', 'link']);
  expect(await arrived('toggleWatchlist')).toEqual([
    { symbol: 'doge', isDisabled: false },
    { symbol: 'eth', isDisabled: true },
  ]);
});

test('a watchlist that could not be loaded is complete after the first star', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await sandbox.fault({ operation: 'getWatchlist', kind: 'fail' });
  const card = onScreen(useWatchlistRealtime, { type: 'listContainer', subComponents: [row('eth')] });
  await vi.waitFor(async () => expect(await arrived('getWatchlist')).not.toHaveLength(0));
  await act(() => toggleWatched('doge'));
  await vi.waitFor(() => expect(symbolsIn(card.shown())).toEqual(['doge', 'eth', 'sol', 'link']));
});

test('a watchlist that nobody knows is not called empty', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  await sandbox.fault({ operation: 'getWatchlist', kind: 'fail', times: 3 });
  const card = onScreen(useWatchlistRealtime, { type: 'listContainer', subComponents: [invitation] });
  await vi.waitFor(() => expect(JSON.stringify(card.shown())).toContain('Try again'));
  expect(JSON.stringify(card.shown())).not.toContain('Star a coin');
});

const row = (coinSymbol: string): LayoutNode => ({ type: 'assetCardLite', attributes: { coinSymbol } });
const invitation: LayoutNode = { type: 'text', attributes: { text: 'Star a coin' } };
const symbolsIn = (node?: LayoutNode | null) =>
  node?.subComponents?.map(({ attributes }) => attributes?.coinSymbol ?? attributes?.text);

test('the card shows the rows of the page, follows the stars, and has an invitation when it is empty', async () => {
  const onCTAClick = { name: 'goToPage', page: 'MARKET' };
  const card = onScreen(useWatchlistRealtime, {
    type: 'listContainer',
    attributes: { actions: { onCTAClick } },
    subComponents: [row('eth'), row('sol'), invitation],
  });
  expect(symbolsIn(card.shown())).toEqual(['eth', 'sol']);
  await vi.waitFor(() => expect(symbolsIn(card.shown())).toEqual(['eth', 'sol', 'link']));
  expect(card.shown()?.attributes).toMatchObject({ pillLabel: 'Add More' });

  for (const symbol of ['ada', 'doge', 'xrp']) {
    await act(() => toggleWatched(symbol));
    await vi.waitFor(() => expect(symbolsIn(card.shown())).toContain(symbol));
  }
  expect(symbolsIn(card.shown())).toEqual(['xrp', 'doge', 'ada', 'eth', 'sol']);
  expect(card.shown()?.attributes).toMatchObject({
    pillLabel: 'View All',
    actions: { onCTAClick: { ...onCTAClick, params: { categoryKey: 'watchlist' } } },
  });
  // only the rows of new coins are loaded
  expect((await arrived('fetchCoinData')).map(({ params }) => params)).toMatchObject(
    ['ada', 'doge', 'xrp'].map((symbol) => ({ coinSymbols: [symbol] })),
  );

  for (const symbol of watched()) await act(() => toggleWatched(symbol));
  expect(symbolsIn(card.shown())).toEqual(['Star a coin']);
});

test.each([
  ['rows that name their coins in capitals', { symbolArray: ['eth'], data: [row('ETH')] }, ['eth'], ['ETH']],
  ['the rows for an empty watchlist', { symbolArray: [], data: [row('btc')] }, [], ['btc']],
  ['an answer without a list', { data: [] }, ['sol'], ['sol']],
])('the card shows %s', async (_, answer, symbols, shown) => {
  adoptWatchlist(['sol']);
  const server = backend();
  const { result, rerender } = renderHook(({ pulls }) => useWatchedRows([row('sol')], {}, pulls), {
    initialProps: { pulls: 0 },
    wrapper: Connected,
  });
  rerender({ pulls: 1 });
  await vi.waitFor(() => expect(server.asked).toHaveLength(1));
  await server.answer(answer);
  expect(watched()).toEqual(symbols);
  expect(symbolsIn({ subComponents: result.current.rows })).toEqual(shown);
  vi.restoreAllMocks();
});

test('a watchlist that comes with a page replaces the stored one, and a page without one changes nothing', async () => {
  await loadWatchlist();
  const list = onScreen(useUpdateWatchlist, { type: 'listContainer', subComponents: [row('btc')] });
  expect(watched()).toEqual(['eth', 'sol', 'link']);
  setEntries({ allCoins: { doge: { coin_name: 'Dogecoin', buy_rate: '12.38', change_day: 0 } } });
  act(() => setEntries({ user_watchList: ['btc'] }));
  expect(watched()).toEqual(['btc']);
  expect(symbolsIn(list.shown())).toEqual(['btc']);
  await act(() => toggleWatched('doge'));
  const [first] = list.shown()?.subComponents ?? [];
  expect(first?.attributes).toMatchObject({ coinName: 'Dogecoin', price: '12.38', percentChange: 0 });
});
