import { expect, test } from 'vitest';
import { caretAfter } from './caretAfter';

test.each([
  // the typed text and what the app makes of it, each with its caret
  ['1,2349|', '12,349|'],
  ['1,9|23,456', '19,|23,456'],
  ['1,|3,456', '1|3,456'],
  ['|,234', '|234'],
  ['12x|34', '12|34'],
  ['1,23|456', '1,23,|456'],
  ['0|5', '|5'],
  ['1.9|23', '1.9|2'],
  ['ab|c', 'AB|C'],
  ['ab |cd', 'ab|cd'],
  ['123|', '|'],
])('%s becomes %s', (typed, shown) => {
  const text = shown.replace('|', '');
  expect(caretAfter(typed.replace('|', ''), typed.indexOf('|'), text)).toBe(shown.indexOf('|'));
});
