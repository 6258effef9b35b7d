import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { StillWaiting, sleep } from '@/core/async';
import { readPath } from '@/core/records';
import { GET_WATCHLIST, TOGGLE_WATCHLIST } from '@/data/catalogue/home';
import { FETCH_PORTFOLIO } from '@/data/catalogue/portfolio';
import { CREATE_TRADE, TRADE_LAYOUT } from '@/data/catalogue/trading';
import { ask } from '@/data/graphql/ask';
import { Unconfirmed } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import { handleLogout } from '@/data/session/session';
import { addToastHost, closeToast, forgetOwed, type ShownToast } from '@/design-system/sheets/toasts';
import { handleNavigate } from '@/sdui/actions/goToPage';
import { readPage } from '@/sdui/page/readPage';
import { sandbox, signInForTest } from '@/testing/sandbox';
import { REFUSED, tellDone, tellFailure } from './tellFailure';

const told: unknown[] = [];
let shown: ShownToast | undefined;
addToastHost((toast) => {
  if (toast && toast.id !== shown?.id) told.push(toast.props?.title);
  shown = toast;
});

/** Asks for a price, and returns a function that orders at it. A second call is a second press on the same price. */
async function orderFor(depositCoinAmount = 100) {
  const trade = { symbol: 'btc', mode: 'BUY', depositCoinAmount };
  const page = readPage(await ask(TRADE_LAYOUT, { pageName: 'TradePreview', ...trade }));
  const info = page?.nodes.at(-1)?.attributes?.onClickInfo;
  const order = readPath(info, 'queryMutationParams.queryMutationVariables') as never;
  return () =>
    send(CREATE_TRADE, order, { tellsSuccess: true }).then(
      (answer) => tellDone(answer),
      (error) => tellFailure(error),
    );
}
/** How many rupees the orders have cost in the end. */
const spent = async () =>
  100_000 - Number(readPath(await ask(FETCH_PORTFOLIO), 'portfolio_summary.inr_free_balance'));

beforeEach(async () => {
  await sandbox.reset();
  await signInForTest();
  forgetOwed();
  told.length = 0;
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const UNCONFIRMED = 'We could not confirm this. Please check before you try again';
const NOT_SENT = 'Nothing was sent. Please try again';
const PLACED = 'Your order for Bitcoin is placed';
const operation = 'createTrade';
const reportLoss = () => vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
const goOffline = () => {
  reportLoss();
  vi.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
};
/** Moves the clock to a time when the access token has to be renewed. */
const later = () => vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 700_000 });
const path = '/auth/api/v1/new_access_token';
const tooLate = () => sleep(50);

interface Spoilt {
  kind?: string;
  prepare?: () => unknown;
  /** How long the price holds. */
  seconds?: number;
}
test.each([
  ['nothing goes wrong', {}, 100, PLACED],
  ['the answer is lost', { kind: 'drop' }, 100, UNCONFIRMED],
  ['the gateway gives up too early', { kind: 'fail', status: 504, acts: true }, 100, UNCONFIRMED],
  ['the service is in trouble', { kind: 'status', status: 503 }, 0, UNCONFIRMED],
  ['the answer is null', { kind: 'empty', acts: true }, 100, UNCONFIRMED],
  [
    'it is refused',
    { kind: 'fail', status: 422, message: 'The market is closed' },
    0,
    'The market is closed',
  ],
  ['the access token is refused', { kind: 'fail', status: 401 }, 0, REFUSED],
  ['the access token cannot be renewed', { kind: 'status', path, prepare: later }, 0, NOT_SENT],
  ['the device is offline', { prepare: goOffline }, 0, NOT_SENT],
  ['the device reports by mistake that it is offline', { prepare: reportLoss }, 100, PLACED],
  ['it arrives twice', { kind: 'twice' }, 100, PLACED],
  [
    'its price has expired',
    { seconds: 0.01, prepare: tooLate },
    0,
    'This price has expired. Please refresh it',
  ],
])('an order when %s: done once at most, and what is told is true', async (_, spoilt, cost, text) => {
  const { kind, prepare, seconds = 30, ...fault }: Spoilt = spoilt;
  await sandbox.quotes(seconds);
  const buy = await orderFor();
  if (kind) await sandbox.fault({ operation, kind, ...fault });
  await prepare?.();
  // a double press
  await Promise.all([buy(), buy()]);
  expect(told[0]).toBe(text);
  vi.useRealTimers();
  vi.restoreAllMocks();
  // a refused token has locked the app
  await signInForTest();
  expect(await spent()).toBe(cost);
});

test('when the user changes a choice several times, the last one counts at the backend, too', async () => {
  await sandbox.fault({ operation: 'toggleWatchlist', kind: 'delay', ms: 60 });
  const choose = (isDisabled: boolean) => send(TOGGLE_WATCHLIST, { symbol: 'doge', isDisabled });
  await Promise.all([choose(false), choose(true), choose(false)]);
  expect(readPath(await ask(GET_WATCHLIST, { params: {} }), 'symbolArray')).toContain('doge');
});

test('after 30 s the wait ends, but not the request: the user still reads its late answer, and a new press is a new order', async () => {
  const answer = sandbox.hold(operation);
  const [buy, buyAgain] = [await orderFor(), await orderFor()];
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const order = buy();
  while (!(await sandbox.arrived(operation)).length);
  vi.advanceTimersByTime(30_000);
  vi.useRealTimers();
  await order;
  expect(told).toEqual([UNCONFIRMED]);
  closeToast();
  answer();
  await buyAgain();
  await vi.waitFor(() => {
    closeToast();
    expect(told).toEqual([UNCONFIRMED, PLACED, PLACED]);
  });
  expect(await spent()).toBe(200);
});

test('a refusal that comes late is shown as a refusal', async () => {
  const late = Promise.resolve({ status: 'fail', errorMsg: 'The market is closed' });
  tellFailure(new Unconfirmed(new StillWaiting(late)));
  await vi.waitFor(() => {
    closeToast();
    expect(told).toEqual([UNCONFIRMED, 'The market is closed']);
  });
});

test('the user reads each of several messages, even when another page opens at once', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  tellFailure(new Unconfirmed('no answer'));
  tellDone({ msg: PLACED });
  tellDone({ msg: PLACED });
  vi.advanceTimersByTime(100);
  handleNavigate({ page: 'ORDERS', params: {} });
  vi.advanceTimersByTime(10_000);
  expect(told).toEqual([UNCONFIRMED, PLACED, PLACED]);

  tellDone({ msg: PLACED });
  await handleLogout();
  expect(shown).toBeUndefined();
});

test('a user who signs out gets no message about their orders, and an order that was not sent yet is never sent', async () => {
  const answer = sandbox.hold(operation);
  const orders = [await orderFor(100), await orderFor(200)].map((buy) => buy());
  await vi.waitFor(async () => expect(await sandbox.arrived(operation)).toHaveLength(1));
  await handleLogout();
  answer();
  await Promise.all(orders);
  expect(told).toEqual([]);
  await signInForTest();
  expect(await spent()).toBe(100);
});
