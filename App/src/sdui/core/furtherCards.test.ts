import { expect, test } from 'vitest';
import { withFurther } from './furtherCards';

const cards = (...ids: string[]) => ids.map((componentIdentifier) => ({ componentIdentifier }));

test.each([
  ['a new part', cards('c', 'd'), 'abcd'],
  ['a part that was asked for twice', cards('a', 'b'), 'ab'],
  ['a part that begins with the last heading', cards('b', 'c'), 'abc'],
  ['the page for an empty list', [...cards('x', 'y'), { type: 'cardContainer' }], 'ab'],
  ['a card that says that there is nothing more', cards('noTransaction_main'), 'ab'],
  ['nothing', null, 'ab'],
])('%s', (_, next, shown) => {
  const all = withFurther(cards('a', 'b'), next);
  expect(all.map(({ componentIdentifier }) => componentIdentifier).join('')).toBe(shown);
});
