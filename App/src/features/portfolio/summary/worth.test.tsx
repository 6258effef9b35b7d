import { act } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import type { DataHook } from '@/core/layout';
import { setEntries } from '@/data/store/entries';
import { updatePortfolioState } from '@/data/store/portfolioRecord';
import { mergeField, put } from '@/data/store/put';
import { onlyEntries } from '@/testing/entries';
import { onScreen } from '@/testing/screen';
import { applyCoinPrices } from '../valuation/revalue';
import { useCryptoNetWorthRealtime, useUserInvestmentInfo, useWalletBalanceRealtime } from './worth';

const held = (symbol: string, invested: number) => ({
  symbol,
  main_balance: 1,
  invested_value: invested,
  invested_value_excluding_fee: invested,
});
const portfolio = {
  portfolio_summary: {
    current_value: 150,
    invested_value: 130,
    inr_free_balance: 1234.567,
    inr_blocked_balance: '1,00,000',
    usd_inr: 85,
  },
  portfolio_balance: [held('btc', 80), held('doge', 50)],
};
const arrive = () => act(() => setEntries({ portfolioData: updatePortfolioState(portfolio) }));
const tick = () =>
  act(() =>
    applyCoinPrices({
      btc: { sell_rate: '110', change_day: 10 },
      doge: { sell_rate: '45', change_day: -10 },
    }),
  );
const cardOf = (hook: DataHook, attributes?: object) => {
  const card = onScreen(hook, {
    type: 'card',
    attributes: { actions: { onClick: { params: { page: 1 } } }, ...attributes },
  });
  return () => card.shown();
};

beforeEach(() => onlyEntries({}));

test('the value and the gain of the coins follow the prices, but the gain of the day comes from the layout', () => {
  const today = { dayChange: '+₹7.00', dayPercentageChange: '4.9%', isPercentagePositiveOneDay: true };
  const card = cardOf(useCryptoNetWorthRealtime, today);
  expect(card()?.type).toBe('shimmer');
  arrive();
  expect(card()?.attributes).toMatchObject({
    netWorth: '₹150.00',
    change: '+₹20.00',
    percentageChange: '15.38',
  });
  tick();
  expect(card()?.attributes).toMatchObject({
    netWorth: '₹155.00',
    change: '+₹25.00',
    ...today,
  });
});

test('a user who has waited too long for their coins can try again', async () => {
  vi.useFakeTimers();
  const card = cardOf(useCryptoNetWorthRealtime);
  act(() => void vi.advanceTimersByTime(30_000));
  vi.useRealTimers();
  expect(JSON.stringify(card())).toContain('Try again');
  arrive();
  expect(card()?.attributes?.netWorth).toBe('₹150.00');
});

test('a text from the backend at the bottom of the card is not replaced', () => {
  const foot = { isBottomTailVisible: true, bottomTailText: 'New' };
  arrive();
  expect(cardOf(useCryptoNetWorthRealtime, foot)()?.attributes).toMatchObject(foot);
});

test('the balance of the wallet includes the money in open orders', () => {
  const card = cardOf(useWalletBalanceRealtime);
  expect(card()?.attributes?.title).toBe('--');
  act(() => setEntries({ portfolioData: { portfolio_summary: { inr_free_balance: null } } }));
  expect(card()?.attributes?.title).toBe('--');
  arrive();
  expect(card()?.attributes).toMatchObject({
    title: '₹1,01,234.56',
    actions: { onClick: { params: { page: 1, assetIndex: 0 } } },
  });
});

test('the total of all asset classes is in rupees, and only counts those open to the user', () => {
  const card = cardOf(useUserInvestmentInfo);
  arrive();
  act(() =>
    put('user', {
      usPortfolioData: updatePortfolioState({ portfolio_summary: { current_value: 10, invested_value: 20 } }),
    }),
  );
  expect(card()?.attributes).toMatchObject({ amount: '₹150', percentChange: '15.38' });
  act(() => mergeField('authReducer', 'authState', { isUSStockEnabled: true }));
  expect(card()?.attributes).toMatchObject({ amount: '₹1,000', percentChange: '-45.35' });
});
