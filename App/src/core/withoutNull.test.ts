import { expect, test } from 'vitest';
import { withoutNull } from './withoutNull';

const node = (attributes: object) => ({ type: 'card', attributes });
const press = (action: object) => node({ actions: { onClick: action } });

test.each<[what: string, sent: unknown, read: unknown]>([
  [
    'a record keeps its fields, so that it empties what it is laid over',
    { a: null, b: { c: null, d: [{ e: null, f: 0 }] } },
    { a: undefined, b: { c: undefined, d: [{ e: undefined, f: 0 }] } },
  ],
  ['a list of records loses it', { rows: [null, { a: 1 }, null] }, { rows: [{ a: 1 }] }],
  ['a list of nothing else is empty', { rows: [null] }, { rows: [] }],
  [
    'lists of texts and numbers keep it',
    { a: [1, null, 3], b: ['a', null] },
    { a: [1, null, 3], b: ['a', null] },
  ],
  ['an answer that is a list keeps its length', [null, { a: 1 }], [{}, { a: 1 }]],
  [
    'the contents of tabs keep their places',
    { routes: [null, { key: 'a' }], renderSceneData: [[node({})], null] },
    { routes: [{}, { key: 'a' }], renderSceneData: [[node({})], []] },
  ],
  [
    'the backend gets back what it is to store',
    press({ params: { queries: [{ variables: { nominee: { name: null } } }] } }),
    press({ params: { queries: [{ variables: { nominee: { name: null } } }] } }),
  ],
  [
    'wrong parts of a node are missing',
    { ...node({}), subComponents: 'none', actions: 7 },
    { ...node({}), subComponents: undefined, actions: undefined },
  ],
  ['nothing at all stays null', null, null],
])('%s', (_, sent, read) => expect(withoutNull(sent)).toStrictEqual(read));

test('data without null stays the same object', () => {
  const whole = { rows: [{ a: 1 }] };
  const { kept } = withoutNull({ kept: whole, gone: null as unknown });
  expect(kept).toBe(whole);
});
