import { expect, test } from 'vitest';
import { complaintAbout, priceOf, targetAt } from './target';

const coin = { name: 'Bitcoin', symbol: 'btc', buy_rate: '56,12,345.10' };

test.each([
  [
    'that of the last trade, where it is the one to show',
    { is_ltp_enabled: true, ltp_rate: '1,001', buy_rate: '1,002' },
    '1,001',
  ],
  ['the buying price otherwise', { is_ltp_enabled: false, ltp_rate: '1,001', buy_rate: '1,002' }, '1,002'],
  ['the one from the backend, before a live price arrives', undefined, '56,12,345.10'],
])('the current price is %s', (_, live, price) => {
  expect(priceOf(coin, live)).toBe(price);
});

test.each([
  [99, 5, 2, '103.95'],
  ['56,12,345.10', 5, 2, '5892962.36'],
  ['56,12,345.10', -50, 2, '2806172.55'],
  ['0.001524', 2, 7, '0.0015545'],
  [undefined, 5, 2, ''],
])('the price of an alert for %s and %s%%, with %s decimals', (price, percent, precision, target) => {
  expect(targetAt(price, percent, precision)).toBe(target);
});

test.each([
  ['RISE', '56,12,345.10', 'Price value should be higher than current value'],
  ['RISE', '56,12,345.11', undefined],
  ['DROP', '56,12,345.10', 'Price value should be lesser than current value'],
  ['DROP', '9,99,999', undefined],
  ['DROP', '', 'Price value should be higher than 0'],
])('what is wrong with a %s alert at "%s"', (type, target, complaint) => {
  expect(complaintAbout(type, target, coin.buy_rate)).toBe(complaint);
});
