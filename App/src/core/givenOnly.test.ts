import { expect, test } from 'vitest';
import { givenOnly } from './givenOnly';

test('a widget gets no empty fields, at any depth, and the nodes in its attributes whole', () => {
  const node = { type: 'button', attributes: { actions: { onClick: { value: undefined } } } };
  const rows = [{ label: 'Fee' }];
  const given = givenOnly({
    color: undefined,
    titleProps: { weight: undefined, size: 'sm' },
    rows,
    body: [node],
  });
  expect(given).toStrictEqual({ titleProps: { size: 'sm' }, rows, body: [node] });
  // what holds nothing empty stays the same, or all that shows it would be drawn again
  expect([given.rows, givenOnly(given)]).toEqual([rows, given]);
  expect(given.rows).toBe(rows);
  expect(given.body[0]).toBe(node);
});
