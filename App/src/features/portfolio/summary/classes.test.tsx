import { act, render, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import type { DataHook } from '@/core/layout';
import { setEntries } from '@/data/store/entries';
import { emptyPortfolio, updatePortfolioState } from '@/data/store/portfolioRecord';
import { mergeField, put } from '@/data/store/put';
import { PortfolioAssetCardLiteV2 } from '@/features/portfolio/holdings/PortfolioAssetCardLiteV2';
import { applyCoinPrices } from '@/features/portfolio/valuation/revalue';
import { renderNode } from '@/sdui/core/renderNode';
import { install } from '@/sdui/kit/registries';
import { onlyEntries } from '@/testing/entries';
import { Connected, onScreen } from '@/testing/screen';
import { useCryptoAssetGridCardRealtime } from './allocation';
import { usePortfolioWithRealtimeRates } from './cards';
import { usePortfolioAssetCardListRealtime } from './holdingList';
import { usePortfolioTabSubHeaderRealtime } from './subHeader';
import { useCryptoNetWorthRealtime, useUserInvestmentInfo } from './worth';

const coin = (symbol: string, main_balance: number, invested: number) => ({
  symbol,
  name: symbol,
  main_balance,
  invested_value: invested,
  invested_value_excluding_fee: invested,
});
const totals = (current_value: number, invested_value: number) => ({
  portfolio_summary: { current_value, invested_value },
});
const stock = { type: 'stocks', symbol: 'btc', name: 'A stock with the symbol of a coin', profit_loss: 1 };

/**
 * Worked out by hand, a dollar at ₹85:
 *
 *                                    worth      invested     share
 *   btc  0.015 x 56,12,345.10      84,185.1765   80,000.00
 *   eth  0.25  x  2,85,410.55      71,352.6375   60,000.50
 *   coins                        1,55,537.8140 1,40,000.50   15.53 %
 *   US stocks $4,058.02          3,44,931.7000 2,66,819.25   34.45 %   ($3,139.05 invested)
 *   mutual funds                 2,67,871.3900 2,51,017.70   26.75 %
 *   fixed deposits               1,63,765.0400 1,50,000.00   16.35 %
 *   Indian shares                  69,068.1000   73,089.80    6.89 %
 *   together                    10,01,174.0440 8,80,927.25             gained 1,20,246.794, which is 13.65 %
 */
beforeEach(() => {
  onlyEntries({
    portfolioData: updatePortfolioState({
      portfolio_summary: { current_value: 1, invested_value: 1, usd_inr: 85 },
      portfolio_balance: [coin('btc', 0.015, 80_000), coin('eth', 0.25, 60_000.5)],
    }),
  });
  put('user', {
    usPortfolioData: updatePortfolioState({ ...totals(4058.02, 3139.05), portfolio_balance: [stock] }),
    mutualFundPortfolioData: updatePortfolioState(totals(267_871.39, 251_017.7)),
    fixedDepositPortfolioData: totals(163_765.04, 150_000),
    iePortfolioData: updatePortfolioState(totals(69_068.1, 73_089.8)),
  });
  mergeField('authReducer', 'authState', {
    isFixedDepositEnabled: true,
    isIndianEquitiesEnabled: true,
    isMutualFundsEnabled: true,
    isUSStockEnabled: true,
  });
  applyCoinPrices({ btc: { sell_rate: '56,12,345.10' }, eth: { sell_rate: '2,85,410.55' } });
});

const tile = (type: string) => onScreen(useCryptoAssetGridCardRealtime, { attributes: { type } }).shown();

test('all classes add up to the paisa', () => {
  expect(onScreen(useUserInvestmentInfo, {}).shown()?.attributes).toMatchObject({
    amount: '₹10,01,174.04',
    percentChange: '13.65',
  });
  expect(
    ['CRYPTO', 'us_stock', 'MUTUAL_FUNDS', 'FIXED_DEPOSIT', 'INDIAN_STOCKS'].map((type) => {
      const { amount, allocationPercent, percentChange } = tile(type)?.attributes ?? {};
      return [amount, allocationPercent, percentChange];
    }),
  ).toEqual([
    ['₹1,55,537.81', 15.53, '11.09'],
    ['$4,058.02', 34.45, '29.27'],
    ['₹2,67,871.39', 26.75, '6.71'],
    ['₹1,63,765.04', 16.35, '9.17'],
    ['₹69,068.10', 6.89, '-5.50'],
  ]);
});

test('an asset class that is closed to the user does not count, and without any assets there are no shares', () => {
  mergeField('authReducer', 'authState', { isMutualFundsEnabled: false });
  expect(tile('MUTUAL_FUNDS')?.attributes).toMatchObject({
    amount: '₹0.00',
    allocationPercent: 0,
    percentChange: '--',
  });
  expect(onScreen(useUserInvestmentInfo, {}).shown()?.attributes?.amount).toBe('₹7,33,302.65');
  mergeField('authReducer', 'authState', {
    isFixedDepositEnabled: false,
    isIndianEquitiesEnabled: false,
    isUSStockEnabled: false,
  });
  act(() => setEntries({ portfolioData: updatePortfolioState(totals(0, 0)) }));
  expect(tile('CRYPTO')).toBeNull();
});

test('while the holdings of a class are unknown, they count neither as nothing nor towards a total', () => {
  put('user', { usPortfolioData: emptyPortfolio });
  expect(tile('us_stock')?.attributes).toMatchObject({ amount: '--', percentChange: '--' });
  expect(tile('CRYPTO')?.attributes).toMatchObject({ amount: '₹1,55,537.81' });
  expect(tile('CRYPTO')?.attributes).not.toHaveProperty('allocationPercent');
  expect(onScreen(useUserInvestmentInfo, {}).shown()?.type).toBe('shimmer');
});

test('until any holdings have come, the cards and the lists keep their places', () => {
  onlyEntries({});
  const none = { usPortfolioData: emptyPortfolio, mutualFundPortfolioData: emptyPortfolio };
  put('user', { ...none, fixedDepositPortfolioData: emptyPortfolio, iePortfolioData: emptyPortfolio });
  expect(tile('CRYPTO')?.attributes?.amount).toBe('--');
  const list = { attributes: { type: 'us_stock' }, subComponents: [{ type: 'shimmer' }] };
  const { shown } = onScreen(usePortfolioAssetCardListRealtime, list);
  expect(shown()).toEqual(list);
  act(() => put('user', { usPortfolioData: updatePortfolioState(totals(0, 0)) }));
  expect(shown()).toBeNull();
});

test('a class whose holdings came without an amount is not worth ₹0', () => {
  put('user', { mutualFundPortfolioData: updatePortfolioState({}) });
  expect(tile('MUTUAL_FUNDS')?.attributes).toMatchObject({ amount: '--', percentChange: '--' });
  expect(onScreen(useUserInvestmentInfo, {}).shown()?.attributes?.amount).toBe('₹7,33,302.65');
});

test('coins that have not come count neither as nothing nor towards a total', () => {
  onlyEntries({ portfolioData: emptyPortfolio });
  expect(tile('CRYPTO')?.attributes).toMatchObject({ amount: '--', percentChange: '--' });
  expect(tile('MUTUAL_FUNDS')?.attributes).not.toHaveProperty('allocationPercent');
});

test('a card logs what the user has in its class, and nothing when that is empty', () => {
  const onLoadEvent = { event_name: 'Shown', event_properties: { type: { value: 'from the layout' } } };
  const reported = (useData: DataHook, attributes: object) =>
    onScreen(useData, { attributes: { onLoadEvent, ...attributes } }).shown()?.attributes?.onLoadEvent
      ?.event_properties;
  expect(reported(useCryptoAssetGridCardRealtime, { type: 'us_stock', assetName: 'US stocks' })).toEqual({
    type: { value: 'US stocks' },
    currency: { value: '$' },
    netWorth: { value: 4058.02 },
    percentageChange: { value: '29.27' },
  });
  expect(reported(usePortfolioWithRealtimeRates, {})).toMatchObject({
    type: { value: 'Crypto' },
    netWorth: { value: 155_537.814 },
  });
  mergeField('authReducer', 'authState', { isUSStockEnabled: false });
  expect(reported(useCryptoAssetGridCardRealtime, { type: 'us_stock' })).toBeUndefined();
});

test('all cards show the same value of the coins after each price change', () => {
  const cards = {
    home: onScreen(useCryptoNetWorthRealtime, {}),
    tab: onScreen(usePortfolioTabSubHeaderRealtime, {}),
    tile: onScreen(useCryptoAssetGridCardRealtime, {}),
    summary: onScreen(usePortfolioWithRealtimeRates, { type: 'portfolioSummaryCard' }),
  };
  const told = () => [
    cards.home.shown()?.attributes?.netWorth,
    cards.tab.shown()?.attributes?.leftTitle1,
    cards.tile.shown()?.attributes?.amount,
    cards.summary.shown()?.attributes?.currentValue,
  ];
  expect(new Set(told())).toEqual(new Set(['₹1,55,537.81']));
  // 0.015 x 50,00,000, and the eth as before
  act(() => applyCoinPrices({ btc: { sell_rate: '50,00,000' } }));
  expect(new Set(told())).toEqual(new Set(['₹1,46,352.63']));
  expect(cards.tab.shown()?.attributes).toMatchObject({
    rightTitle1: '₹1,40,000.50',
    leftTitle2: '₹6,352.13',
    leftSubTitle2: 'Profit INR',
    rightTitle2: '4.53%',
  });
});

test('the list can hold the same symbol in two classes, and a new price only redraws the card of its coin', () => {
  const list = onScreen(usePortfolioAssetCardListRealtime, { type: 'listContainer' });
  const before = list.shown();
  expect(before?.subComponents?.map(({ type, attributes }) => [type, attributes?.coinName])).toEqual([
    ['portfolioAssetCardLite', 'A stock with the symbol of a coin'],
    ['portfolioAssetCardLiteV2', 'btc'],
    ['portfolioAssetCardLiteV2', 'eth'],
  ]);
  install([{ components: { portfolioAssetCardLiteV2: () => PortfolioAssetCardLiteV2 } }]);
  render(renderNode(before?.subComponents?.[1], 'btc'), { wrapper: Connected });
  expect(screen.getByText('₹84.18K')).toBeTruthy();
  act(() => applyCoinPrices({ btc: { sell_rate: '50,00,000' } }));
  expect(screen.getByText('₹75K')).toBeTruthy();
  expect(list.shown()?.subComponents).toBe(before?.subComponents);

  const ofStocks = onScreen(usePortfolioAssetCardListRealtime, { attributes: { type: 'us_stock' } }).shown();
  expect(ofStocks?.subComponents?.map(({ attributes }) => attributes?.coinName)).toEqual([stock.name]);
});
