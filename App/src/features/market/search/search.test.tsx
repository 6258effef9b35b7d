import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { mergeField } from '@/data/store/put';
import { installRegistries } from '@/shell/registries';
import { openNames, openScreens, topParams } from '@/testing/navigation';
import { backend } from '@/testing/pages';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected } from '@/testing/screen';
import { field } from '@/testing/user';
import { CoinPicker } from './CoinPicker';
import { Hits } from './Hits';
import { Search } from './Search';

installRegistries();

beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
});
afterEach(() => {
  vi.restoreAllMocks();
  mergeField('authReducer', 'authState', { isUSStockEnabled: false });
});

async function open(params: object = {}) {
  render(<Search route={{ params: { assetType: 'CRYPTO', ...params } }} />, { wrapper: Connected });
  const text = await field('Name or symbol');
  return (value: string) => fireEvent.change(text, { target: { value } });
}
const isShown = (name: string) => screen.queryByText(name) !== null;
const askedFor = async (argument: string) =>
  (await sandbox.arrived('getSearchedAssetsV2')).map(
    ({ args }) => ({ ...args, ...(args.params as object) })[argument],
  );

test('a text is searched once the user pauses typing, a single letter never', async () => {
  const type = await open();
  for (const text of ['d', 'do', 'dog', 'doge']) type(text);
  await screen.findByText('Dogecoin');
  type('doge ');
  await act(() => sleep(250));
  expect(isShown('Dogecoin')).toBe(true);
  type('d ');
  await waitFor(() => expect(isShown('Dogecoin')).toBe(false));
  expect(await askedFor('userInput')).toEqual(['doge']);
});

test('only hits for the latest text are shown, even when an older answer arrives later', async () => {
  await sandbox.fault({ operation: 'getSearchedAssetsV2', kind: 'delay', ms: 500, times: 1 });
  const type = await open();
  type('bitcoin');
  await waitFor(async () => expect(await askedFor('userInput')).toHaveLength(1));
  type('cardano');
  await screen.findByText('Cardano');
  await act(() => sleep(500));
  expect(isShown('Bitcoin')).toBe(false);

  // while a new text is searched, earlier hits that match it stay
  type('carda');
  expect(isShown('Cardano')).toBe(true);
  type('cardx');
  expect(isShown('Cardano')).toBe(false);
  await screen.findByText('No results');
});

test('each category has its own hits, and a press on one opens its page and adds it to the recent searches', async () => {
  mergeField('authReducer', 'authState', { isUSStockEnabled: true });
  openScreens('HOME');
  const type = await open();
  type('ap');
  await screen.findByText('ApeCoin');
  fireEvent.click(screen.getByRole('tab', { name: 'US stocks' }));
  expect(isShown('ApeCoin')).toBe(false);
  fireEvent.click(await screen.findByText('Apple'));
  expect(openNames()).toEqual(['HOME', 'ASSET']);
  expect(topParams()).toMatchObject({ symbol: 'AAPL', assetType: 'USST' });
  await waitFor(async () => {
    const [found] = await sandbox.arrived('updateRecentSearch');
    expect(found?.args.params).toMatchObject({ assetSymbol: 'AAPL', filterSelected: 'us_stocks' });
  });
  type('');
  await screen.findByText('Recent searches');
  expect(isShown('Apple')).toBe(true);
});

test('what is offered stays when the user presses the open category', async () => {
  mergeField('authReducer', 'authState', { isUSStockEnabled: true });
  await open();
  await screen.findByText('Popular searches');
  fireEvent.click(screen.getByRole('tab', { selected: true }));
  expect(isShown('Popular searches')).toBe(true);
});

test('a search that failed can be tried again', async () => {
  await sandbox.fault({ operation: 'getSearchedAssetsV2', kind: 'fail', status: 400, times: 1 });
  const type = await open();
  type('cardano');
  fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText('Cardano');
});

test('a fund is shown as its own card', async () => {
  const { answer } = backend();
  const tab = { assetTypes: ['mutual_funds'], tenant: 'MUTUAL_FUNDS', forPriceAlert: false, log: () => {} };
  render(<Hits text="blue" tab={tab} />, { wrapper: Connected });
  const attributes = { assetType: 'MUTUAL_FUNDS', coinSymbol: 'Axis', coinName: 'Bluechip', rating: 4 };
  await answer({ result: [{ type: 'AssetCardLiteMF', attributes }] });
  expect(isShown('4')).toBe(true);
});

test('the list of all coins loads pages until one brings no new coin', async () => {
  const { asked, answer } = backend();
  const tab = { assetTypes: ['crypto'], tenant: 'CRYPTO', forPriceAlert: true, log: () => {} };
  render(<CoinPicker tab={tab} />, { wrapper: Connected });
  // in this test the end of the list always counts as near, so each answer leads to the next request
  for (const symbols of [['btc', 'eth'], ['eth', 'sol'], ['sol']])
    await answer({ allCryptoData: symbols.map((symbol) => ({ symbol, name: `The ${symbol}` })) });
  expect(asked.map(({ variables }) => variables.offset)).toEqual([0, 2, 3]);
  expect(screen.getAllByText(/^The/).map((name) => name.textContent)).toEqual([
    'The btc',
    'The eth',
    'The sol',
  ]);
});
