import { expect, test } from 'vitest';
import { readKeys } from '@/core/records';
import { evaluate } from './evaluate';

const values = {
  one: 1,
  ten: '10',
  nine: '9',
  list: [3, null, 'x'],
  fund: { nav: 12.5, 'top holding': { name: 'Asha' } },
  nothing: null,
  // fields that JavaScript would call to turn the record into a text or a number
  odd: { toString: 'x', valueOf: 'y' },
};
const compute = (text: string) => evaluate(text, (name) => readKeys(values, [name]));

test.each([
  // grouping and order of the operators
  ['1 + 2 * 3 - 4 / 2', 5],
  ['10 - 3 - 2', 5],
  ['-2 * -(3 + 1) % 5', 3],
  ['false ? 1 : true ? 2 : 3', 2],
  ['1 < 2 == true && !0 || nothing.x', true],
  ['nothing ?? 0 || 7', 7],
  ['0 && nothing.x', 0],
  // kinds of values
  ['ten > nine', false],
  ['ten > 5', true],
  ['ten + 2', '102'],
  ['ten - 2', 8],
  ['"fee: " + missing', 'fee: undefined'],
  ['nothing + " BTC"', 'undefined BTC'],
  ['0.00000089 + " BTC"', '0.00000089 BTC'],
  ['0.1 + 0.2 > 0.3 || 100.1 - 100 < 0.1 || "₹" + (3 * 1500.1) / 3', '₹1500.1'],
  ['1 == "1" && 1 !== "1" && NaN != NaN && missing == null && 0 != null', true],
  ['list + ""', '3,,x'],
  ['list == "3,,x" && list === list', true],
  ['odd + "" != "x" && odd * 1 != odd * 1', true],
  ['1 / 0', Number.POSITIVE_INFINITY],
  // fields
  ['fund.nav * 2 + fund["top holding"].name', '25Asha'],
  ['list.length + list[0] + ten[1]', '60'],
  ['fund.constructor ?? list.map ?? ten.trim ?? one.x', undefined],
  // literals
  ['.5 + 1e2 + 007', 107.5],
  [String.raw`'it\'s' + "\n"`, "it's\n"],
  ['  ', undefined],
  // functions
  ['Math.max(one, ten, 4) + round(2.5)', 13],
  ['parseFloat("₹1,500.50") + parseInt("7 days")', 1507.5],
])('%s', (text, value) => {
  expect(compute(text)).toEqual(value);
});

test.each([
  '1 +',
  '1 2',
  '(1',
  "'open",
  'one = 2',
  'nothing.x',
  'one()',
  'fund.nav()',
  'constructor("return 1")()',
  'fund["constructor"]("return 1")()',
  'Math.constructor("return 1")',
  '() => 1',
  'new Date',
  '`x`',
  '['.repeat(3000),
  `${'('.repeat(1000)}1${')'.repeat(1000)}`,
  `${'-'.repeat(1000)}1`,
  `1${' + 1'.repeat(100_000)}`,
])('refuses %.40s', (text) => {
  expect(() => compute(text)).toThrow(/expression|of nothing/);
});

test('a text of the greatest length is still computed', () => {
  expect(compute(`0${'+1'.repeat(1999)}`)).toBe(1999);
  expect(compute(`${'0?1:'.repeat(999)}2`)).toBe(2);
});

test('names that are not listed have no value', () => {
  expect(evaluate('one + 1', () => 1, ['one'])).toBe(2);
  expect(() => evaluate('one + two', () => 1, ['one'])).toThrow('two');
});
