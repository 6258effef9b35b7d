/*
 * Tests the three screens of an order against the sandbox backend: the preview, the loading screen
 * that follows the order, and the feedback. Most tests render one screen by hand while openScreens
 * sets the navigation stack, so a change of screen is read from openNames and topParams and not
 * from what is rendered. Tests that wait for a time to run out fake the timers, or move the clock,
 * and restore them before waiting for the result.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { readPath } from '@/core/records';
import { FETCH_PORTFOLIO } from '@/data/catalogue/portfolio';
import { CREATE_LIMIT_ORDER, FETCH_OFFER_DETAILS } from '@/data/catalogue/trading';
import { ask } from '@/data/graphql/ask';
import { send } from '@/data/graphql/send';
import { entries, setEntries } from '@/data/store/entries';
import { put } from '@/data/store/put';
import { addToastHost } from '@/design-system/sheets/toasts';
import * as Screens from '@/features/trading/screens';
import { installRegistries } from '@/shell/registries';
import { openNames, openScreens, topParams } from '@/testing/navigation';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { Connected, screenForTest } from '@/testing/screen';
import { spoil } from '@/testing/spoil';
import { press, pressOn } from '@/testing/user';
import { LoadingScreen, type OrderParams } from './LoadingScreen';
import { TradeFeedback } from './TradeFeedback';
import { TradePreview } from './TradePreview';

/**
 * Collects the titles of the toasts. The host is added once for all tests, so the calls are
 * cleared before each of them.
 */
const told = vi.fn();
addToastHost((toast) => toast && told(toast.props?.title));

beforeEach(async () => {
  installRegistries();
  told.mockClear();
  await sandbox.reset();
  await signInForTest();
  // This is the starting stack; a test that needs other screens below its own calls openScreens
  // again.
  openScreens('HOME', 'ASSET');
});

afterEach(() => void vi.restoreAllMocks());

const preview = (depositCoinAmount: number) => {
  const params = {
    pageName: 'TradePreview',
    symbol: 'btc',
    mode: 'BUY',
    orderType: 'INSTANT',
    depositCoinAmount,
  };
  render(<TradePreview route={{ params }} />, { wrapper: Connected });
};
/**
 * Asks the backend for the free rupees instead of reading the store, so the number shows what the
 * orders really cost.
 */
const free = async () => readPath(await ask(FETCH_PORTFOLIO), 'portfolio_summary.inr_free_balance');

test('an expired price cannot be confirmed; the new one can, once', async () => {
  // A lifetime of 0.2 seconds lets the first price expire almost at once; the 30 seconds set below
  // keep the next one valid for the rest of the test.
  await sandbox.quotes(0.2);
  preview(500);
  await screen.findByText('Refresh price');
  await sandbox.quotes(30);
  // With performance.now standing still, no time passes on that clock between the refresh and the
  // tap below, however slow the machine is.
  const clock = vi.spyOn(performance, 'now').mockReturnValue(performance.now());
  await press('Refresh price');
  const buy = await screen.findByText('Buy for ₹500.00');
  // a second tap was meant for the button before
  fireEvent.click(buy, { detail: 1 });
  // Gives a wrongly sent order the time to arrive; checked at once, the empty list would prove
  // nothing.
  await act(() => sleep(100));
  clock.mockRestore();
  expect(await sandbox.arrived('createOrderV2')).toEqual([]);
  await press('Buy for ₹500.00');
  await vi.waitFor(async () => expect(await sandbox.arrived('createOrderV2')).toHaveLength(1));
  // 99,500 is 1,00,000 less a single order of 500, and no toast has appeared.
  expect([await free(), told.mock.calls]).toEqual([99_500, []]);
});

test('a user who cannot have the order reads why, and is back where they can change it', async () => {
  preview(99_999_999);
  // The preview is rendered by hand and is not on the stack, so going back from it removes ASSET.
  await vi.waitFor(() => expect(openNames()).toEqual(['HOME']));
  expect(told.mock.calls).toEqual([['You can buy for ₹1,00,000 at most']]);
});

test('a user who has bought a coin in order to stake it goes on with that, and their coins are counted again', async () => {
  openScreens('HOME', 'STAKING_BUY', 'TRADEFEEDBACK');
  // The staking that the user had begun is kept in the store; its coin and duration must turn up
  // again in the parameters of STAKING_HOME.
  put('localState', { earnParams: { orderType: 'instant', data: { symbol: 'btc', duration: 30 } } });
  const offer = await send(FETCH_OFFER_DETAILS, {
    depositCoin: 'inr',
    destinationCoin: 'btc',
    depositCoinAmount: 500,
  });
  const offerReferenceId = String(readPath(offer, 'data.offerReferenceId'));
  // Places a real order in the sandbox, from an offer made just before, so that the portfolio
  // fetched later does contain the coin.
  const order_id = readPath(await send(CREATE_LIMIT_ORDER, { offerReferenceId }), 'data.order_id') as string;
  // Only the timeouts are faked, so promises and requests go on as usual.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const apiData = { order_id, status: 'SUCCESS', order_status: 'SUCCESS', tradeType: 'REALTIME' };
  const params = { apiData, pageName: 'TradeFeedback', symbol: 'btc', mode: 'BUY' };
  render(<TradeFeedback route={{ params }} />, { wrapper: Connected });
  act(() => void vi.advanceTimersByTime(3000));
  // The waiting queries below need timers themselves, so the real ones must be back first.
  vi.useRealTimers();
  const goOn = await screen.findByText('Continue Earning');
  // The button passes on the available balance, so the tap has to wait until the new holdings are
  // in the store.
  await vi.waitFor(() => expect(entries().portfolioData).toHaveProperty('portfolio_balance.btc'));
  // the sheet that asks for a review has its own buttons
  act(() => setEntries({ show_rating_description_bottomsheet: true }));
  await screen.findByText('Rate the app');
  // The tap goes to the button found before the sheet opened, so the buttons of the sheet cannot
  // be hit by mistake.
  fireEvent.click(goOn);
  expect([openNames()?.at(-1), topParams()]).toMatchObject([
    'STAKING_HOME',
    { data: { symbol: 'btc', duration: 30, available_balance: 0.01 } },
  ]);
  expect(entries().has_traded_successfully).toBe(true);
});

// By the rule of isTraded both answers may have changed the holdings: the fund has no status and
// its orderStatus is not FAILED, and the stock has the status SUCCESS.
test.each([
  ['MutualFundTradeFeedbackV2', { orderStatus: 'PENDING' }, 'fetchMutualFundPortfolioAPI'],
  ['USStockTradeFeedback', { status: 'SUCCESS' }, 'fetchUSStocksPortfolioAPI'],
])('after the order of %s the holdings of its class are asked for', async (pageName, apiData, portfolio) => {
  render(<TradeFeedback route={{ params: { apiData, pageName } }} />, { wrapper: Connected });
  await vi.waitFor(async () => expect(await sandbox.arrived(portfolio)).toHaveLength(1));
});

test('the user is asked for a rating also when the page about their order comes late', async () => {
  spoil('getTradeLayout', () => ({ components: [{ type: 'showNps', attributes: { isVisible: true } }] }));
  // The answer must be held before the screen is rendered, or the page could arrive before the
  // three seconds are over.
  const answer = sandbox.hold('getTradeLayout');
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  render(<TradeFeedback route={{ params: { pageName: 'TradeFeedback' } }} />, { wrapper: Connected });
  act(() => void vi.advanceTimersByTime(3000));
  vi.useRealTimers();
  // Releases the page only now, after the timers have run; the question must still appear.
  answer();
  await screen.findByText(/^How likely are you/);
});

test('an order without a result is shown as pending after a few seconds', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const apiData = { order_id: 'o1' };
  render(<LoadingScreen route={{ params: { apiData, symbol: 'btc' } }} />, { wrapper: Connected });
  // Four seconds are more than the longest wait of three, wherever in its second the clock stood
  // at the start.
  act(() => void vi.advanceTimersByTime(4000));
  vi.useRealTimers();
  await vi.waitFor(() => expect(openNames()?.at(-1)).toBe('TRADEFEEDBACK'));
  // The feedback gets a pending result although no answer gave one, and the id of the order serves
  // as offerReferenceId.
  expect(topParams()).toMatchObject({
    apiData: { status: 'PENDING', order_status: 'PROGRESS' },
    offerReferenceId: 'o1',
    symbol: 'btc',
  });
});

test('no new price is offered while an order is on its way', async () => {
  await sandbox.quotes(20);
  const answer = sandbox.hold('createOrderV2');
  // Date is faked as well, because the lifetime of a price is measured against Date.now; the
  // timeouts alone would not make it expire.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  preview(500);
  await pressOn(await vi.waitFor(() => screen.getByText('Buy for ₹500.00')));
  // 21 seconds are one more than the price lives, while the answer to the order is still held
  // back.
  act(() => void vi.advanceTimersByTime(21_000));
  // queryByText gives null for a missing text, where getByText would throw.
  expect(screen.queryByText('Refresh price')).toBeNull();
  vi.useRealTimers();
  answer();
  await vi.waitFor(() => expect(openNames()?.at(-1)).toBe('LOADINGSCREEN'));
});

// In the first row orderIn turns the null into an empty order, so there is no id to keep; in the
// second, o1 must survive the empty answers.
test.each([
  ['the order', null, undefined],
  ['what has come of it', { order_id: 'o1' }, 'o1'],
])('after an answer without %s the order is pending, and keeps its id', async (_, apiData, order_id) => {
  await sandbox.fault({ operation: 'tradePollingV2', kind: 'empty' });
  render(<LoadingScreen route={{ params: { apiData, symbol: 'btc' } as OrderParams }} />, {
    wrapper: Connected,
  });
  const now = Date.now();
  // The clock jumps after the render, by five seconds, which is more than the longest wait. The
  // time is thus up without the test having to sit through it.
  const clock = vi.spyOn(Date, 'now').mockImplementation(() => now + 5000);
  await vi.waitFor(() => expect(openNames()?.at(-1)).toBe('TRADEFEEDBACK'));
  clock.mockRestore();
  expect(topParams()).toMatchObject({ apiData: { order_id, status: 'PENDING', tradeType: 'REALTIME' } });
  // Nothing is asserted here: the test fails if the feedback throws while rendering such an
  // incomplete order.
  render(<TradeFeedback route={{ params: { apiData } as OrderParams }} />, { wrapper: Connected });
});

// The two ways to lose sight of the screen differ: a lock unmounts it, while a link leaves it
// mounted under another one. In both cases a toast has to bring the news.
test.each([
  ['is locked out', false],
  ['follows a link', true],
])('a user who %s while an order is on its way is told its result', async (_, isCovered) => {
  const { wrapper, cover } = screenForTest();
  const { unmount } = render(<LoadingScreen route={{ params: { apiData: { order_id: 'o1' } } }} />, {
    wrapper,
  });
  if (isCovered) cover(true);
  else unmount();
  const words = 'Your order is placed. You can see it in your orders';
  await vi.waitFor(() => expect(told).toHaveBeenCalledWith(words));
});

test('the screen for a new order does not show the result of the one before', async () => {
  const { wrapper, cover } = screenForTest();
  // Takes the component that the screens module exports, not the one imported directly from
  // LoadingScreen, since the change of order is tested on the former.
  const process = (order_id: string) => (
    <Screens.LoadingScreen route={{ params: { apiData: { order_id } } }} />
  );
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const giveUp = () => act(() => void vi.advanceTimersByTime(4000));
  const { rerender } = render(process('o1'), { wrapper });
  // While it is covered, the first order ends in a toast and does not open the feedback, which
  // leaves the stack free for the second.
  cover(true);
  giveUp();
  await vi.waitFor(() => expect(told).toHaveBeenCalled());
  // The element keeps its place in the tree, so React would hand the state of o1 on to o2 unless
  // the screen tells the orders apart.
  rerender(process('o2'));
  cover(false);
  giveUp();
  await vi.waitFor(() => expect(openNames()?.at(-1)).toBe('TRADEFEEDBACK'));
  vi.useRealTimers();
  // Both ids are compared, as a leftover from the first order could show in either.
  expect(topParams()).toMatchObject({ offerReferenceId: 'o2', apiData: { order_id: 'o2' } });
});
