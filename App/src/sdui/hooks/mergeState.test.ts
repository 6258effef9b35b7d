import { expect, test } from 'vitest';
import { mergedEntries } from './mergeState';

test.each([
  [{ a: 1 }, { b: 2 }, { a: 1, b: 2 }],
  [{ a: 1 }, null, null],
  [{ a: 1 }, 'none', 'none'],
  [['a'], ['b'], ['a', 'b']],
  [['a'], null, null],
])('over %j an answer lays %j', (held, value, result) => {
  expect(mergedEntries({ entry: value }, { entry: held })).toEqual({ entry: result });
});
