/*
 * Drives the order pad and the limit form as a user would, against a sandbox whose answers can be
 * delayed, held back or made to fail. `open` renders the pad and waits until it is usable; the
 * tests then type, press, and compare the open screens and their parameters. Several of them
 * change the pad or leave it while an answer is under way, to see what a late answer does.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { navigate } from '@/core/navigation/navigation';
import { setEntries } from '@/data/store/entries';
import { addToastHost } from '@/design-system/sheets/toasts';
import { Trade } from '@/features/trading/order/Trade';
import { TradeLimit } from '@/features/trading/screens';
import { installRegistries } from '@/shell/registries';
import { onlyEntries } from '@/testing/entries';
import { openNames, openScreens, topParams } from '@/testing/navigation';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { screenForTest } from '@/testing/screen';
import { fill, press } from '@/testing/user';

const told = vi.fn();
// Registered once for all tests, so the mock has to be cleared before each of them.
addToastHost((toast) => toast && told(toast.props?.title));

beforeEach(async () => {
  installRegistries();
  told.mockClear();
  await sandbox.reset();
  await signInForTest();
  onlyEntries({});
  // The pad is rendered directly and is not in this list, so a list that still reads HOME, ASSET
  // means that the pad led nowhere.
  openScreens('HOME', 'ASSET');
});

async function open(assetCoinSymbol: string, mode: 'buy' | 'sell') {
  const page = screenForTest();
  const params = { pageQuery: 'TradeInput', assetCoinSymbol, mode };
  render(<Trade route={{ params }} />, { wrapper: page.wrapper });
  await screen.findByText('Order type');
  // the balance has loaded
  await vi.waitFor(() => expect(screen.queryByText('--')).toBeNull());
  return page;
}
/**
 * One pattern finds the amount field of the pad as well as the price field of the limit form.
 */
const type = (value: string) => fill(/^(For how much|How many|Buy when)/, value);
const button = (name: string | RegExp) => screen.getByRole<HTMLButtonElement>('button', { name });
const isReady = (name: string) => vi.waitFor(() => expect(button(name).disabled).toBe(false));

test('a deposit for the missing fees is proposed, and then the same amount can be ordered', async () => {
  const { cover } = await open('eth', 'buy');
  await type('99950');
  await press('Recharge');
  expect([openNames()?.at(-1), topParams()]).toEqual(['DEPOSIT', { depositAmount: 150 }]);
  // The pad stays mounted while covered, so the amount typed before must still be there
  // afterwards; the test does not type it again.
  cover(true);
  await sandbox.deposit(150);
  cover(false);
  await isReady('Check your order');
  await press('Check your order');
  expect([openNames()?.at(-1), topParams()]).toMatchObject([
    'TRADEPREVIEW',
    { orderType: 'INSTANT', symbol: 'eth', mode: 'BUY', depositCoinAmount: 99950 },
  ]);
});

test('the total of an earlier amount never replaces that of the newest, and the button stays off until that has come', async () => {
  await open('bnb', 'buy');
  // Only one request is slowed, so the total for 1000 arrives after the one for 2000.
  await sandbox.fault({ operation: 'getMaxTradedAmount', kind: 'delay', ms: 900, times: 1 });
  await type('1000');
  // The request for 1000 must have arrived before the next amount is typed, or the delay could
  // fall on the request for 2000.
  await vi.waitFor(async () => expect(await sandbox.arrived('getMaxTradedAmount')).toHaveLength(1));
  await type('2000');
  expect(button('Check your order').disabled).toBe(true);
  await isReady('Check your order');
  expect(screen.getByText('₹2,004')).toBeDefined();
  // Long enough for the slow answer to come in. The total must still be 2000 with its fees, 2,004.
  await act(() => sleep(900));
  expect(screen.getByText('₹2,004')).toBeDefined();
});

test('a sale loads the current limits, and again when the price moves; limits that an answer leaves out stay', async () => {
  await open('btc', 'sell');
  // Counts the requests since the sandbox was reset, so the numbers below add up: 1, 2, 3.
  const asked = async (times: number) =>
    vi.waitFor(async () => expect(await sandbox.arrived('fetchMinMaxConfig')).toHaveLength(times));
  await asked(1);
  // The first answer has set the limits; the later ones are empty and must not wipe them.
  await sandbox.fault({ operation: 'fetchMinMaxConfig', kind: 'empty' });
  await type('0.005');
  const limits = screen.getByText(/^Min: .*Max: /).textContent;
  const trade = (sell_rate: string) => act(() => setEntries({ allCoins: { btc: { sell_rate } } }));
  // Three prices in a row are expected to raise the count from 1 to 2, not to 4.
  trade('56,00,000');
  trade('56,00,100');
  trade('57,00,000');
  await asked(2);
  // Choosing a kind renews the limits, which accounts for the third request.
  await press('Limit');
  await asked(3);
  expect(screen.getByText(/^Min: .*Max: /).textContent).toBe(limits);
  await isReady('Set your price');
});

test('a limit order begins with a price; without one the user is told, and if they have left meanwhile they stay where they are', async () => {
  await open('btc', 'buy');
  await type('1,50,000');
  expect(screen.getByText(/place a limit order/)).toBeDefined();
  await press('Limit');
  expect(screen.getByText("You don't have enough balance")).toBeDefined();
  await type('500');
  // Fails once only, so the second press on the same button gets its price.
  await sandbox.fault({ operation: 'fixedRateOffer', kind: 'fail', message: '', times: 1 });
  await press('Set your price');
  await vi.waitFor(() => expect(told).toHaveBeenCalledWith('We could not get a price. Please try again'));
  expect(openNames()).toEqual(['HOME', 'ASSET']);

  await press('Set your price');
  await vi.waitFor(() => expect(openNames()).toEqual(['HOME', 'ASSET', 'TRADELIMIT']));
  expect(topParams()).toMatchObject({ pageName: 'TradeLimit', depositCoinAmount: 500 });

  // Goes back to the page below, so that the next price would have to open TRADELIMIT anew.
  act(() => navigate('ASSET'));
  const answer = sandbox.hold('fixedRateOffer');
  await press('Set your price');
  // The user leaves while the price is held back, so the pad is no longer in front when it comes.
  act(() => navigate('WALLET'));
  answer();
  await act(() => sleep(500));
  expect(openNames()).toEqual(['HOME', 'ASSET', 'WALLET']);
});

// The last column lists the screens expected on top of HOME and ASSET. A new amount makes the
// price unwanted, while another kind does not.
test.each([
  ['amount leads nowhere', () => type('900'), []],
  // a look at the other kinds of order does not change the order
  ['kind of order leads on', () => press('Instant'), ['TRADELIMIT']],
])('a price that comes when the pad shows another %s', async (_, change, further) => {
  await open('btc', 'buy');
  await type('700');
  await press('Limit');
  const answer = sandbox.hold('fixedRateOffer');
  await press('Set your price');
  await change();
  answer();
  // With no further screens expected, the list is right from the start; the pause gives a wrong
  // step time to show.
  await act(() => sleep(300));
  await vi.waitFor(() => expect(openNames()).toEqual(['HOME', 'ASSET', ...further]));
});

test('a limit order begins with the price of its own coin, and goes on with what the user enters', async () => {
  const { wrapper } = screenForTest();
  const form = (symbol: string) => {
    const params = {
      pageName: 'TradeLimit',
      symbol,
      mode: 'BUY',
      orderType: 'LIMIT',
      depositCoinAmount: 500,
    };
    return <TradeLimit route={{ params }} />;
  };
  const { rerender } = render(form('btc'), { wrapper });
  await screen.findByText('Buy Bitcoin');
  // React keeps the same `TradeLimit` here and only changes its route, so this would reveal
  // anything left over from Bitcoin.
  rerender(form('eth'));
  await screen.findByText('Buy Ethereum');
  await isReady('Check your order');
  await type('2,80,000');
  fireEvent.click(screen.getByText('30D'));
  await press('Check your order');
  // The entries arrive as numbers: "2,80,000" as 280000 and "30D" as 30.
  expect(topParams()).toMatchObject({ symbol: 'eth', limitPrice: 280_000, expiryPeriod: 30 });
});
