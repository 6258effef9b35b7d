import { expect, test } from 'vitest';
import { onlyEntries } from '@/testing/entries';
import { newEntries, snapshot, stateRef } from './actionValues';

const state = {
  amount_textInput_main: { value: '1500', error: '' },
  coin_main: { symbol: 'btc' },
  coins: { btc: { rate: 5 } },
  chosen: 'btc',
  odd: 'constructor',
  qty: 2,
  word_main: 'apples',
};

test.each([
  ['coin_main', { symbol: 'btc' }],
  ['coins.btc.rate', 5],
  ['amount_textInput_main', '1500'],
  ['qty_exp * qty_exp', 4],
  [{ stateKey: 'coins', mapperKey: 'chosen' }, { rate: 5 }],
  [{ stateKey: 'coins', mapperKey: 'odd' }, undefined],
  ['constructor', undefined],
  ['word_main.constructor', undefined],
  [undefined, undefined],
])('%j stands for %j', (source, value) => {
  onlyEntries(state);
  expect(stateRef(source, snapshot())).toEqual(value);
});

test('new entries take texts from others, and keep what an answer does not mention', () => {
  onlyEntries(state);
  const values = JSON.parse(
    '{ "copy": "word_main", "coin_main": { "name": "word_main" }, "coins": 7, "__proto__": { "bad": 1 } }',
  );
  const entries = newEntries(values, snapshot());
  expect(entries).toMatchObject({ copy: 'apples', coin_main: { symbol: 'btc', name: 'apples' }, coins: 7 });
  expect(Object.getPrototypeOf(entries)).toBe(Object.prototype);
  onlyEntries(entries);
  expect(({} as { bad?: number }).bad).toBeUndefined();
});
