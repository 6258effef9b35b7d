import { expect, test } from 'vitest';
import { withoutNull } from './withoutNull';

const node = (attributes: object) => ({ type: 'card', attributes });
const press = (action: object) => node({ actions: { onClick: action } });

test.each<[what: string, sent: unknown, read: unknown]>([
  ['at any depth', { a: null, b: { c: null, d: [{ e: null, f: 0 }] } }, { b: { d: [{ f: 0 }] } }],
  ['among records', [null, { a: 1 }, null], [{ a: 1 }]],
  [
    'among the rows of a widget',
    node({ rows: [null, { label: 'Fee', value: null }] }),
    node({ rows: [{ label: 'Fee' }] }),
  ],
  [
    'in a sheet that an action opens',
    press({ params: { rows: [{ value: null }] } }),
    press({ params: { rows: [{}] } }),
  ],
  [
    'among the rules for a field',
    press({ params: { validations: { min: 1, email: null } } }),
    press({ params: { validations: { min: 1 } } }),
  ],
  ['for an action', node({ actions: { onClick: null } }), node({ actions: {} })],
  ['and wrong parts of a node', { ...node({}), subComponents: 'none', actions: 7 }, node({})],
])('nothing is left of null %s', (_, sent, read) => expect(withoutNull(sent)).toEqual(read));

test.each<[what: string, sent: unknown, read?: unknown]>([
  ['in lists of texts and numbers', { prices: [1, null, 3], names: ['a', null] }],
  ['that empties an entry of the component state', node({ initialState: { amount: null } })],
  ['that an action writes', press({ name: 'updateComponentState', identifiers: { amount: null } })],
  [
    'that one of several actions writes',
    press({ params: [{ name: 'onComponentClick', params: { value: null } }] }),
  ],
  ['for the usual number of decimals', press({ params: { validations: { precision: null } } })],
  ['that an answer writes', { callback: { callbackParams: { value: null, stateUpdates: { a: null } } } }],
  ['that the backend is to store', press({ params: { queries: [{ variables: { nominee: null } }] } })],
  [
    'between the contents of tabs',
    node({ routes: [null, { key: 'a' }], renderSceneData: [[node({})], null] }),
    node({ routes: [{}, { key: 'a' }], renderSceneData: [[node({})], []] }),
  ],
  [
    'among articles, which belong to nodes',
    { items: [null, { id: 2 }], byteLayout: { components: [null, node({})] } },
    { items: [{}, { id: 2 }], byteLayout: { components: [{}, node({})] } },
  ],
])('null keeps its place %s', (_, sent, read = sent) => expect(withoutNull(sent)).toEqual(read));

test('data without null stays the same object', () => {
  const whole = { rows: [{ a: 1 }] };
  const { kept } = withoutNull({ kept: whole, gone: null as unknown });
  expect(kept).toBe(whole);
});
