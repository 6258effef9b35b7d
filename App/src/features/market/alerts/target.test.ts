import { expect, test } from 'vitest';
import { complaintAbout, priceOf, targetAt } from './target';

const coin = { name: 'Bitcoin', symbol: 'btc', buy_rate: '56,12,345.10' };

test.each([
  [
    'its last trade, where that counts',
    { is_ltp_enabled: true, ltp_rate: '1,001', buy_rate: '1,002' },
    '1,001',
  ],
  ['for which it can be bought', { is_ltp_enabled: false, ltp_rate: '1,001', buy_rate: '1,002' }, '1,002'],
  ['as the backend has told it, before there is a live one', undefined, '56,12,345.10'],
])('the price of now is that of %s', (_, live, price) => {
  expect(priceOf(coin, live)).toBe(price);
});

test.each([
  [99, 5, 2, '103.95'],
  ['56,12,345.10', 5, 2, '5892962.36'],
  ['56,12,345.10', -50, 2, '2806172.55'],
  ['0.001524', 2, 7, '0.0015545'],
  [undefined, 5, 2, ''],
])('from %s, %s%% on is %s', (price, percent, precision, target) => {
  expect(targetAt(price, percent, precision)).toBe(target);
});

test.each([
  ['RISE', '56,12,345.10', 'Price value should be higher than current value'],
  ['RISE', '56,12,345.11', undefined],
  ['DROP', '56,12,345.10', 'Price value should be lesser than current value'],
  ['DROP', '9,99,999', undefined],
  ['DROP', '', 'Price value should be higher than 0'],
])('an alert when the price is to %s to "%s"', (type, target, complaint) => {
  expect(complaintAbout(type, target, coin.buy_rate)).toBe(complaint);
});
