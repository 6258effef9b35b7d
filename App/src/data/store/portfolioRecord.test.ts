import { expect, test } from 'vitest';
import { updateMutualFundPortfolioState, updatePortfolioState } from './portfolioRecord';

const list = [{ symbol: 'BTC', a: 1 }, { symbol: 'BTC', b: 2 }, { x: 1 }, null];
const map = { BTC: { a: 1 } };

test.each([
  [updatePortfolioState, list, { BTC: { symbol: 'BTC', a: 1, b: 2 } }],
  [updateMutualFundPortfolioState, list, { BTC: { symbol: 'BTC', b: 2 } }],
  [updatePortfolioState, [{ symbol: 500325, a: 1 }], { 500325: { symbol: '500325', a: 1 } }],
  [updatePortfolioState, map, map],
  [updatePortfolioState, undefined, {}],
  [updateMutualFundPortfolioState, 'none', {}],
])('%o: holdings %j by symbol', (normalise, portfolio_balance, bySymbol) => {
  expect(normalise({ portfolio_summary: { total: 1 }, portfolio_balance })).toEqual({
    portfolio_summary: { total: 1 },
    portfolio_balance: bySymbol,
  });
});

test('what the answer leaves open is empty', () => {
  const empty = { portfolio_summary: {}, portfolio_balance: {} };
  expect(updatePortfolioState({})).toEqual(empty);
});
