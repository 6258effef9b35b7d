/*
 * Checks, case by case, how kind and name together decide whether a value becomes a number,
 * becomes a text or stays as given.
 */
import { expect, test } from 'vitest';
import { readAs } from './kinds';

test.each([
  [undefined, 'imageWidth', '120', 120],
  [undefined, 'width', '100%', '100%'],
  [undefined, 'height', 'auto', 'auto'],
  [undefined, 'radius', '', ''],
  [undefined, 'title', '120', '120'],
  ['number', 'value', ' 4.5 ', 4.5],
  ['text', 'reads', 1200, '1200'],
  ['text', 'textLength', '0010', '0010'],
])('of the kind %s, "%s" takes %j as %j', (kind, name, given, taken) => {
  expect(readAs(kind, name, given)).toBe(taken);
});
