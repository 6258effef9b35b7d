import { act } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import type { DataHook } from '@/core/layout';
import { updateUSStockFlag } from '@/data/store/authReducer';
import { setPortfolioData } from '@/data/store/localState';
import { store } from '@/data/store/store';
import { setUSPortfolioData } from '@/data/store/user';
import { modifyLocalState } from '@/sdui/kit/componentState';
import { onScreen } from '@/testing/screen';
import { applyCoinPrices } from './valuation/revalue';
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
const arrive = () => act(() => void store.dispatch(setPortfolioData(portfolio)));
const tick = () =>
  act(() =>
    applyCoinPrices({
      btc: { sell_rate: '110', change_day: 10 },
      doge: { sell_rate: '45', change_day: -10 },
    }),
  );
const cardOf = (hook: DataHook) => {
  const card = onScreen(hook, {
    type: 'card',
    attributes: { actions: { onClick: { params: { page: 1 } } } },
  });
  return () => card.shown();
};

beforeEach(() => modifyLocalState({}));

test('the worth of the coins and their gains: of all time at once, of today with the first prices', () => {
  const card = cardOf(useCryptoNetWorthRealtime);
  expect(card()?.type).toBe('shimmer');
  arrive();
  expect(card()?.attributes).toMatchObject({
    netWorth: '₹150.00',
    change: '+₹20.00',
    percentageChange: '15.38',
    dayPercentageChange: '--',
  });
  tick();
  expect(card()?.attributes).toMatchObject({
    netWorth: '₹155.00',
    change: '+₹25.00',
    // 100 and 50 they were worth yesterday
    dayChange: '+₹5.00',
    dayPercentageChange: '3.33',
    isPercentagePositiveOneDay: true,
  });
});

test('the wallet holds what is free and what waits in orders', () => {
  const card = cardOf(useWalletBalanceRealtime);
  expect(card()?.attributes?.title).toBe('--');
  arrive();
  expect(card()?.attributes).toMatchObject({
    title: '₹1,01,234.56',
    actions: { onClick: { params: { page: 1, assetIndex: 0 } } },
  });
});

test('all asset classes that the user has count together, in rupees', () => {
  const card = cardOf(useUserInvestmentInfo);
  arrive();
  act(() => {
    store.dispatch(setUSPortfolioData({ portfolio_summary: { current_value: 10, invested_value: 20 } }));
  });
  expect(card()?.attributes).toMatchObject({ amount: '₹150', percentChange: '15.38' });
  act(() => void store.dispatch(updateUSStockFlag(true)));
  expect(card()?.attributes).toMatchObject({ amount: '₹1,000', percentChange: '-45.35' });
});
