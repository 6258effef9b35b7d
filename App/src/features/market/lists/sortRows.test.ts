import { expect, test } from 'vitest';
import type { LayoutNode } from '@/core/layout';
import { belongs, sorted } from './sortRows';

const row = (coinSymbol: string, attributes: object = {}): LayoutNode => ({
  attributes: { coinSymbol, ...attributes },
});
const rows = [
  row('btc', { coinName: 'bitcoin', price: '1,23,456.78', percentChange: '-0.5', marketCap: 3 }),
  row('ada', { coinName: 'Cardano', price: '999', percentChange: 2, marketCap: '9' }),
  row('soon', { coinName: 'Sooncoin' }),
  row('trx', { coinName: 'Tron', price: '12,000', percentChange: 0, marketCap: 5 }),
  row('eos', { coinName: 'EOS', price: '12,000', percentChange: 11, marketCap: 4, isLTP: true }),
];
const live = { ada: { buy_rate: '50,000', change_day: 0 }, eos: { buy_rate: '1', ltp_rate: '12,000' } };

test.each([
  ['plth', {}, 'ada trx eos btc soon'],
  ['phtl', {}, 'btc trx eos ada soon'],
  ['plth', live, 'trx eos ada btc soon'],
  ['pchtl', {}, 'eos ada trx btc soon'],
  // a change of 0 is a known change
  ['pclth', live, 'btc ada trx eos soon'],
  ['name', {}, 'btc ada eos soon trx'],
  ['marketcap', {}, 'ada trx eos btc soon'],
  ['volume', {}, 'btc ada soon trx eos'],
  [undefined, {}, 'btc ada soon trx eos'],
])('sorted by %s', (key, coins, expected) => {
  const symbols = sorted(rows, key, coins).map(({ attributes }) => attributes?.coinSymbol);
  expect(symbols.join(' ')).toBe(expected);
});

test.each([
  ['gainers', 1.5, undefined, true],
  ['gainers', 1.5, -0.01, false],
  ['gainers', -1.5, '0.00', true],
  ['losers', -1.5, 0, false],
  ['top_losers', '-1.5', '', true],
  ['gainers', undefined, undefined, false],
  ['losers', undefined, undefined, false],
  ['defi', undefined, undefined, true],
])('a coin in %s, sent with %s, now at %s, belongs: %s', (category, percentChange, change, expected) => {
  expect(belongs(row('btc', { percentChange }), category, change)).toBe(expected);
});
