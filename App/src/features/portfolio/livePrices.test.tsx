/*
 * Checks how price messages turn into the values of the user's holdings. The live subscription is
 * replaced by a map of its handlers, so a test can send messages itself, and fake timers decide
 * when the gathered prices are applied. The usual course is to store a portfolio with `answer`,
 * send prices with `coins` or `futures`, advance the clock by the one-second pace and read the
 * store. A user is signed in before each test and logged out after it.
 */
import { act, render, renderHook } from '@testing-library/react';
import type { DocumentNode } from 'graphql';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { FETCH_ALL_COIN_PRICES, FETCH_BOOST_FUTURE_PRICES } from '@/data/catalogue/prices';
import { handleLogout } from '@/data/session/session';
import { entries, setEntries } from '@/data/store/entries';
import { type PortfolioRecord, updatePortfolioState } from '@/data/store/portfolioRecord';
import { mergeField } from '@/data/store/put';
import { store } from '@/data/store/store';
import { useStore } from '@/data/store/useStore';
import { Connected } from '@/testing/screen';
import { useBoostFuturesPricesSubscription, useCoinPricesSubscription, useNewHoldings } from './livePrices';

/**
 * Vitest lifts vi.mock above the imports, so the map its factory refers to has to be created with
 * vi.hoisted.
 */
const feeds = vi.hoisted(() => new Map<DocumentNode, (data: object) => void>());
vi.mock('@/data/live/liveSubscription', () => ({
  // Each draw of a hook overwrites its handler, so messages reach the latest one.
  useLiveSubscription: ({ document, onData }: { document: DocumentNode; onData: () => void }) =>
    feeds.set(document, onData),
}));

const coins = (fetchAllCoinPrices: object) => feeds.get(FETCH_ALL_COIN_PRICES)?.({ fetchAllCoinPrices });
const futures = (fetchBoostFuturesPrices: object) =>
  feeds.get(FETCH_BOOST_FUTURE_PRICES)?.({ fetchBoostFuturesPrices });
/**
 * Stores a portfolio the way an answer of the server does: the balances go in as a list and come
 * out of updatePortfolioState as a record by symbol. The free balance of 500 is there to show that
 * valuing leaves other fields alone.
 */
const answer = (quantities: Record<string, number>) =>
  setEntries({
    portfolioData: updatePortfolioState({
      portfolio_summary: { inr_free_balance: 500 },
      portfolio_balance: Object.entries(quantities).map(([symbol, main_balance]) => ({
        symbol,
        main_balance,
      })),
    }),
  });
const portfolio = (key = 'portfolioData') => entries()[key] as PortfolioRecord;
/**
 * Pairs of symbol and value, where undefined means that the holding has no value yet.
 */
const values = () =>
  Object.entries(portfolio().portfolio_balance).map(([symbol, { current_value }]) => [symbol, current_value]);

/**
 * Takes the user from the store, so signing in or out changes both subscriptions.
 */
function Feeds() {
  const userId = useStore(({ authReducer }) => authReducer.authState.userId);
  useCoinPricesSubscription(userId);
  useBoostFuturesPricesSubscription(userId);
  return null;
}
const signIn = (userId: string) => act(() => mergeField('authReducer', 'authState', { userId }));

beforeEach(() => {
  // Only these two functions are faked; promises and other clocks keep running, which the awaited
  // logout relies on.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  signIn('asha');
  render(<Feeds />, { wrapper: Connected });
});
afterEach(async () => {
  // Real timers come back first, so that the logout can't get stuck on a timer that nobody
  // advances.
  vi.useRealTimers();
  await act(handleLogout);
});

test('a portfolio that arrives between two price updates is valued, not overwritten', () => {
  answer({ btc: 1, eth: 1 });
  coins({ btc: { sell_rate: '100' }, eth: { sell_rate: '10' } });
  vi.advanceTimersByTime(500);
  // Arrives halfway through the second. The update must use this portfolio, not the one present
  // when the prices came: 3 × 100 = 300 for btc, no price for sol, and eth is gone.
  answer({ btc: 3, sol: 2 });
  vi.advanceTimersByTime(500);
  expect(values()).toEqual([
    ['btc', 300],
    ['sol', undefined],
  ]);
  expect(portfolio().portfolio_summary).toMatchObject({ current_value: 300, inr_free_balance: 500 });

  // the next portfolio is valued at the last known price, although no new one has come
  answer({ btc: 4 });
  // The message doesn't mention btc, yet its 4 coins are worth 400 at the remembered price of 100.
  coins({ sol: { sell_rate: '7' } });
  vi.advanceTimersByTime(1000);
  expect(values()).toEqual([['btc', 400]]);
});

test('a new portfolio is valued at once, at the last known prices', () => {
  renderHook(useNewHoldings, { wrapper: Connected });
  coins({ btc: { sell_rate: '100' } });
  vi.advanceTimersByTime(1000);
  // The clock isn't advanced after this: the layout effect of useNewHoldings runs within act and
  // values 5 × 100 at once.
  act(() => answer({ btc: 5 }));
  expect(values()).toEqual([['btc', 500]]);
  expect(portfolio().portfolio_summary).toMatchObject({ current_value: 500, inr_free_balance: 500 });
});

test('prices that wait for the next update never reach another user', async () => {
  answer({ btc: 1 });
  coins({ btc: { sell_rate: '100' } });
  futures({ BTCINR: { mark_price: 100 } });
  // 100 ms short of the pace, so both feeds still hold prices back when the user logs out.
  vi.advanceTimersByTime(900);
  await act(handleLogout);
  const { localState } = store.getState();
  vi.advanceTimersByTime(50);
  signIn('ben');
  vi.advanceTimersByTime(5000);
  // The same object as before means that nothing at all was written, not even equal values. Five
  // seconds are also too short for the 15-second silence to mark the prices as old.
  expect(store.getState().localState).toBe(localState);

  coins({ eth: { sell_rate: '10' } });
  vi.advanceTimersByTime(1000);
  expect(entries().allCoins).toEqual({ eth: { sell_rate: '10' } });
  expect(values()).toEqual([]);
});

test('price messages are combined into one update, and a holding without a new value is not drawn again', () => {
  answer({ btc: 1, eth: 1 });
  coins({ btc: { sell_rate: '100', buy_rate: '101' }, eth: { sell_rate: '10' } });
  vi.advanceTimersByTime(300);
  coins({ btc: { change_day: 2 } });
  // 300 + 699 = 999 ms: one more is needed before anything is written.
  vi.advanceTimersByTime(699);
  expect(entries().allCoins).toEqual({});
  vi.advanceTimersByTime(1);
  const { btc } = entries().allCoins as Record<string, object>;
  expect(btc).toEqual({ sell_rate: '100', buy_rate: '101', change_day: 2 });

  const before = portfolio().portfolio_balance;
  coins({ btc: { change_day: 3 }, eth: { sell_rate: '11' } });
  vi.advanceTimersByTime(1000);
  const after = portfolio().portfolio_balance;
  // Only change_day is new for btc, so its value stays and the holding must remain the same
  // object; a copy would make its row draw again.
  expect(after.btc).toBe(before.btc);
  expect(after.eth).toMatchObject({ current_value: 11 });
});

test('invalid prices do not break the portfolio or the rows of the coin', () => {
  answer({ btc: 1, eth: 1 });
  coins({ btc: { sell_rate: '100', buy_rate: '101' }, eth: { sell_rate: '10' } });
  vi.advanceTimersByTime(1000);
  // Each field is broken in its own way: a rate of zero, and objects where plain values belong.
  // The last valid value has to stay in the portfolio.
  const broken = { sell_rate: '0', buy_rate: { amount: 1 }, coin_qty_precision: { decimals: 2 } };
  coins({ btc: broken, eth: '0', sol: null });
  vi.advanceTimersByTime(1000);
  expect(values()).toEqual([
    ['btc', 100],
    ['eth', 10],
  ]);
  expect(entries().allCoins).toMatchObject({ btc: { buy_rate: '' }, eth: { sell_rate: '10' } });
});

test('prices are marked as old when the feed stops, until it sends new ones', () => {
  coins({ btc: { sell_rate: '100' } });
  // Each message restarts the 15-second wait, so two gaps of 14 seconds leave the prices current,
  // and one more second after the second gap makes them old.
  vi.advanceTimersByTime(14_000);
  coins({ btc: { sell_rate: '101' } });
  vi.advanceTimersByTime(14_000);
  expect(entries().arePricesOld).toBeFalsy();
  vi.advanceTimersByTime(1000);
  expect(entries().arePricesOld).toBe(true);
  coins({ btc: { sell_rate: '102' } });
  // No time has to pass here, because the mark is removed on arrival and not with the next update.
  expect(entries().arePricesOld).toBe(false);
});

test('a leveraged position is valued at the prices of its own market', () => {
  const opened = { boost_leverage: 2, bought_at_ltp: 100, quantity_bought: 1, invested_amount: 50 };
  // Sent before the position exists. The later message brings only ETHINR, so f1 can be valued
  // only if this price was kept.
  futures({ BTCINR: { mark_price: 120 } });
  vi.advanceTimersByTime(1000);
  const portfolio_balance = {
    btc: { ...opened, rate_symbol: 'btcinr' },
    f1: { ...opened, rate_symbol: 'btcinr', order_type: 'FUTURES_MARKET' },
  };
  setEntries({ portfolioBoostData: { portfolio_balance } });
  // The coin price of 1 for f1 is far from its futures price of 120, so using the wrong market
  // would show in the profit.
  coins({ btc: { ltp_rate: '110' }, f1: { ltp_rate: '1' } });
  futures({ ETHINR: { mark_price: 5 } });
  vi.advanceTimersByTime(1000);
  const { btc, f1 } = portfolio('portfolioBoostData').portfolio_balance;
  expect([btc?.profitLoss, f1?.profitLoss]).toEqual([20, 10]);
  expect(portfolio('portfolioBoostData').portfolio_summary).toMatchObject({ total_profit_loss: 30 });
});
