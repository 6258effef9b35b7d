import { expect, test } from 'vitest';
import { checkAmount } from '@/features/shared/orders/checkAmount';
import { judgeLimit, sizeRules } from './rules';

const [market, limit] = [false, true];
const [buy, sell] = [true, false];
const toDeposit = (missing: number) => ({ title: 'Recharge Wallet', leadsTo: 'deposit', missing });

// the range is that of the page: at least 0.5, and at most 40
test.each([
  [buy, market, '0.4', 250, { error: 'Min amount to proceed: $0.5' }],
  [buy, market, '250', 250, { leadsTo: 'next' }],
  [buy, market, '250.1', 250, { error: 'You do not have enough balance.', ...toDeposit(0.1) }],
  [buy, market, '9999', undefined, { leadsTo: 'next' }],
  [buy, limit, '900', 250, { leadsTo: 'next' }],
  [buy, limit, '0.6', 250, { error: 'Min shares to proceed: 1' }],
  [sell, market, '0.5', 3, { leadsTo: 'next' }],
  [sell, market, '3.01', 3, { error: 'You do not have enough shares.' }],
  [sell, limit, '1', 0, { error: 'You do not have enough shares.' }],
  [sell, limit, '41', 50, { error: 'Max shares to proceed: 40' }],
  [sell, limit, '41', undefined, { error: 'Max shares to proceed: 40' }],
])('purchase %s, limit %s: %s with %s', (isBuy, isLimit, amount, balance, verdict) => {
  const rules = sizeRules({ isBuy, isLimit }, { inputRangeMin: '0.5', inputRangeMax: '40' }, balance);
  const { flaw, ...told } = checkAmount(amount, rules);
  expect(told).toEqual({ error: '', ...verdict });
});

test.each([
  [buy, '', 250, { error: 'Min limit price: $50.00' }],
  [buy, '49.99', 250, { error: 'Min limit price: $50.00' }],
  [sell, '150.01', 0, { error: 'Max limit price: $150.00' }],
  [sell, '150', 0, { leadsTo: 'next' }],
  [buy, '83.33', 250, { leadsTo: 'next' }],
  // three at 83.34 cost 250.02
  [buy, '83.34', 250, { error: "You don't have enough wallet balance", ...toDeposit(0.02) }],
  [buy, '150', undefined, { leadsTo: 'next' }],
])('three shares, purchase %s: at %s with $%s', (isBuy, price, wallet, verdict) => {
  const range = { inputRangeMin: '50', inputRangeMax: '150' };
  const { flaw, ...told } = judgeLimit(price, { isBuy, shares: 3, range, wallet });
  expect(told).toEqual({ error: '', ...verdict });
});
