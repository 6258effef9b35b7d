import assert from 'node:assert/strict';
import { test } from 'node:test';
import { add } from '@/core/money/decimal';
import { Accounts, INVESTOR } from './world/accounts';
import { heldAfter, type Trade } from './world/ledger';
import { DAY, opened } from './world/market';
import { depositPortfolio, fundPortfolio, sharePortfolio, usPortfolio } from './world/portfolios';
import { portfolioOf } from './world/wallet';

const meera = new Accounts().ofPhone(INVESTOR.phone)!;

test('a sale takes its share of the cost along, and what is sold whole is gone', () => {
  const trade = (days: number, symbol: string, isSale: boolean, quantity: number, amount: number): Trade => ({
    id: `${symbol}${days}`,
    assetClass: 'CRYPTO',
    symbol,
    isSale,
    quantity,
    amount,
    at: opened - days * DAY,
    isFromPlan: false,
  });
  const trades = [
    trade(40, 'sol', false, 1.5, 39_672.2),
    trade(30, 'btc', false, 0.1, 500_000),
    trade(20, 'sol', true, 0.5, 8033.2),
    trade(10, 'btc', true, 0.1, 600_000),
  ];
  assert.deepEqual(heldAfter(trades), { sol: { quantity: 1, invested: 26_448.13 } });
  assert.equal(heldAfter(trades, opened - 25 * DAY).btc?.invested, 500_000);
});

test('each portfolio adds up to the paisa, and names each of its holdings once', () => {
  const portfolios = {
    coins: portfolioOf(meera, ''),
    stocks: usPortfolio(meera),
    shares: sharePortfolio(meera),
    funds: fundPortfolio(meera),
    deposits: depositPortfolio(meera, ''),
  };
  for (const [name, { portfolio_summary: total, portfolio_balance }] of Object.entries(portfolios)) {
    // a contract has a gain, and no worth
    const holdings: { symbol: string; current_value?: number; invested_value?: number }[] =
      Object.values(portfolio_balance);
    assert.ok(holdings.length > 1, name);
    assert.equal(new Set(holdings.map(({ symbol }) => symbol)).size, holdings.length, name);
    for (const field of ['current_value', 'invested_value'] as const)
      assert.equal(add(...holdings.map((each) => each[field])), add(total[field]), `${name} ${field}`);
  }
});
