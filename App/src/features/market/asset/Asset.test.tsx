import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import type { LayoutNode } from '@/core/layout';
import { productAnalytics } from '@/core/platform/vendors/productAnalytics';
import { type AnyRecord, readPath } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { entries, setEntries } from '@/data/store/entries';
import { storeProfile } from '@/data/store/mirrored';
import { mergeField, put } from '@/data/store/put';
import { loadUserData } from '@/features/shared/user/userData';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { installRegistries } from '@/shell/registries';
import { openNames, openScreens, topParams } from '@/testing/navigation';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected, screenForTest } from '@/testing/screen';
import { spoil } from '@/testing/spoil';
import { press } from '@/testing/user';
import { Asset } from './Asset';

beforeEach(async () => {
  installRegistries();
  await sandbox.reset();
  await signInForTest();
  openScreens('HOME', 'ASSET');
  storeProfile({ is_kyc_complete: true, is_pmla_done: true, is_verified_email: true });
  put('user', { isBankAccountVerified: true });
  mergeField('authReducer', 'authState', { isUserKnown: true });
  const coin = (coin_name: string, more = {}) => ({ coin_name, buy_rate: '3.20', change_day: 1, ...more });
  setEntries({
    allCoins: {
      btc: coin('Bitcoin'),
      doge: coin('Dogecoin', { isLTP: true }),
      eth: coin('Ethereum'),
      gamble: coin('Gamblecoin', { isRiskometer: true }),
      turbo: coin('Turbo', { isRiskometer: true }),
    },
  });
});

const page = (symbol: string) => <Asset route={{ params: { symbol } }} />;
const open = (symbol: string) => render(page(symbol), { wrapper: Connected });

test('a user who buys a risky coin reads about the risk, tells where they live, and comes to the form for that coin', async () => {
  open('gamble');
  await screen.findByText('About Gamblecoin');
  await press('Buy');
  await screen.findByText('Gamblecoin is very risky');
  await press('Next');
  await press('I Understand');
  fireEvent.click(await screen.findByText('Maharashtra'));
  await press('Submit');
  await vi.waitFor(() => expect(openNames()).toEqual(['HOME', 'ASSET', 'DYNAMIC']));
  expect(topParams()).toMatchObject({ page: 'TRADE_FORM_V2', symbol: 'gamble', mode: 'BUY' });
  const [told] = await sandbox.arrived('/api/v1/kyc/set_and_track_users_state');
  expect(told?.args).toMatchObject({ verified_state: 'Maharasthra' });
});

test('a coin is still risky after the page of another one has lain above its own', async () => {
  const { wrapper, cover } = screenForTest();
  render(page('gamble'), { wrapper });
  await screen.findByText('About Gamblecoin');
  const isRisky = () => readPath(entries(), 'riskoMeterData.coin_risk_status') !== undefined;
  expect(isRisky()).toBe(true);
  cover(true);
  const { unmount } = open('eth');
  await screen.findByText('About Ethereum');
  expect(isRisky()).toBe(false);
  unmount();
  cover(false);
  expect(isRisky()).toBe(true);
});

test('a risky coin cannot be bought while the text about its risk is missing', async () => {
  await sandbox.fault({ operation: 'getAssetLayoutV6', kind: 'fail', status: 400 });
  open('turbo');
  await screen.findByText('This could not be loaded');
  await press('Buy');
  await screen.findByText('This is a risky coin');
  expect(openNames()).toEqual(['HOME', 'ASSET']);
});

test('no coin can be traded if the backend lists none', async () => {
  await sandbox.fault({ path: '/documents/rates/fixed_rate_offers', kind: 'empty' });
  open('btc');
  await screen.findByText('Bitcoin cannot be traded at the moment');
});

test('late answers for one coin are not shown on the page of the next coin, nor used by its buttons', async () => {
  const late = ['getAssetLayoutV6', 'fetchDynamicLayout', 'fetchDynamicLayout'].map(sandbox.hold);
  const { rerender } = open('btc');
  await vi.waitFor(async () => expect(await sandbox.arrived('fetchDynamicLayout')).toHaveLength(2));
  rerender(page('eth'));
  await screen.findByText('About Ethereum');
  for (const release of late) release();
  await vi.waitFor(() =>
    expect(JSON.stringify(Storage.readJson('orderBuyLayout_eth'))).toContain('Buy Ethereum'),
  );
  await sleep(400);
  expect(screen.queryByText(/Bitcoin/)).toBeNull();
  expect(Storage.readJson('orderBuyLayout_btc')).toBeUndefined();
});

test('choices in the chart are logged, and only the request for the selling form tells what the user has', async () => {
  const event = vi.spyOn(productAnalytics, 'event');
  open('btc');
  fireEvent.click(await screen.findByRole('radio', { name: '1W' }));
  fireEvent.click(screen.getByRole('button', { name: 'Show candles' }));
  const names = event.mock.calls.map(([, name]) => name);
  expect(names).toEqual(expect.arrayContaining(['Asset Page Time Clicked', 'Asset Page Graph Type Clicked']));
  await vi.waitFor(async () => expect(await sandbox.arrived('fetchDynamicLayout')).toHaveLength(2));
  const pads = (await sandbox.arrived('fetchDynamicLayout')).map(({ args }) => args.params as AnyRecord);
  const [buying, selling] = ['BUY', 'SELL'].map((side) => pads.find(({ mode }) => mode === side));
  const { userInfo, portfolioBoostData } = selling ?? {};
  expect(selling?.details).toEqual({ userInfo, portfolioBoostData });
  expect(buying?.details).toBeUndefined();
});

test.each<Partial<LayoutNode>>([
  { dataFetchType: 'REALTIME' },
  { dataFetchType: 'REALTIME', nestedRealtime: true },
  { hookType: 'DYNAMIC' },
])('the card of a coin that the user holds is there if its layout feeds it by %o', async (feed) => {
  const card = { type: 'portfolioInfoCard', componentIdentifier: 'portfolioInfoCard_main', ...feed };
  const portfolio_balance = { btc: { name: 'Bitcoin', main_balance: 0.5 } };
  setEntries({ portfolioData: { portfolio_balance } });
  render(<LayoutNodes nodes={[card]} route={{ params: { symbol: 'btc' } }} />, { wrapper: Connected });
  expect(await screen.findByText('Your Bitcoin Portfolio')).toBeTruthy();
});

test('the page of a coin shows what the user holds, even if the layout does not say that the app fills the card', async () => {
  spoil<{ nodes?: LayoutNode[] }>('getAssetLayoutV6', (answer) =>
    JSON.parse(JSON.stringify(answer).replace('"dataFetchType":"REALTIME"', '"uid":"card"')),
  );
  setEntries({ portfolioData: { portfolio_balance: { btc: { name: 'Bitcoin', main_balance: 0.5 } } } });
  open('btc');
  await screen.findByText('Your Bitcoin Portfolio');
  vi.restoreAllMocks();
});

test('a press on the icon beside the last traded price explains it', async () => {
  open('doge');
  await screen.findByText('About Dogecoin');
  fireEvent.click(screen.getByLabelText('About Last Traded Price'));
  await screen.findByText('The price at which this coin was last traded.');
  await press('Got it');
  await vi.waitFor(() => expect(screen.queryByText('Got it')).toBeNull());
});

test('while nobody knows the user, nothing tells them that they may not trade', async () => {
  put('user', { userInfo: { id: null, user_uuid: '', phone_number: '' }, isBankAccountVerified: false });
  mergeField('authReducer', 'authState', { isUserKnown: false, hasUpdatedAssetStatus: true });
  open('btc');
  // their data have failed to load, which is no reason to hide the coin
  await screen.findByText('About Bitcoin');
  expect(screen.queryByText(/not ready|verif/i)).toBeNull();
  expect(await sandbox.arrived('fetchDynamicLayout')).toHaveLength(0);
  await act(() => loadUserData());
  await vi.waitFor(() =>
    expect(screen.getByRole('button', { name: 'Buy' })).toHaveProperty('ariaDisabled', null),
  );
});
