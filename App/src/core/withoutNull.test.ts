import { expect, test } from 'vitest';
import { withoutNull } from './withoutNull';

const node = (attributes: object) => ({ type: 'card', attributes });
const press = (action: object) => node({ actions: { onClick: action } });

test.each<[what: string, sent: unknown, read: unknown]>([
  [
    'a record loses it, at any depth',
    { a: null, b: { c: null, d: [{ e: null, f: 0 }] } },
    { b: { d: [{ f: 0 }] } },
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
    'nodes and rows that an action hands on lose it, like all others',
    press({ params: { rows: [{ value: null }], sheet: node({ value: null, identifiers: { a: null } }) } }),
    press({ params: { rows: [{}], sheet: node({ identifiers: {} }) } }),
  ],
  [
    'a record that may hold null may be missing itself',
    node({ initialState: null, condition: { identifiers: null }, actions: { onClick: { variables: null } } }),
    node({ condition: {}, actions: { onClick: {} } }),
  ],
  [
    'what follows on a press has its defaults',
    press({ validationCallback: { success: { params: null } } }),
    press({ validationCallback: { success: {} } }),
  ],
  [
    'in an entry, null empties a field, and is nothing below that',
    { initialState: { amount: { value: null }, rows: [{ label: null }] } },
    { initialState: { amount: { value: null }, rows: [{}] } },
  ],
  ['wrong parts of a node are missing', { ...node({}), subComponents: 'none', actions: 7 }, node({})],
  ['nothing at all stays null', null, null],
])('%s', (_, sent, read) => expect(withoutNull(sent)).toStrictEqual(read));

test.each<[why: string, sent: object]>([
  ['a page opens with an entry that the last one had filled', node({ initialState: { error: null } })],
  ['a home leaves an entry empty behind it', { unMount: { default_states: { filter: null } } }],
  ['an answer empties entries', { stateIdentifiersToUpdate: { error: null } }],
  ['a request that succeeds empties entries', { onSuccess: { stateToUpdate: { loading: null } } }],
  ['a callback empties entries', { navigationParams: { stateUpdates: { loading: null } } }],
  ['a first answer empties entries', { updateStateParams: { symbol: null } }],
  ['the data of the user empty entries', { componentStateData: { popup: null } }],
  ['a part of a page empties a field of an entry', node({ stateValue: { chosen: null } })],
  ['a press empties entries', press({ identifiers: { chosen: null } })],
  ['a press stores nothing in place of what the widget reports', press({ params: { value: null } })],
  ['a press empties a field of an entry', press({ params: { value: { amount: { error: null } } } })],
  [
    'an action of any other name empties entries',
    node({ handleOnDateChange: { params: { value: { a: null } } } }),
  ],
  [
    'one of several actions does',
    press({ callback: { success: [{ params: { params: { value: { a: null } } } }] } }),
  ],
  [
    'a press leads on only while an entry is empty',
    press({ callback: { condition: { chosen_main: null } } }),
  ],
  ['an action with null as its condition never runs', press({ callback: { condition: null } })],

  [
    'a node depends on an entry, whatever stands beside its name',
    { condition: { identifiers: { pan: null } } },
  ],
  ['a condition takes an attribute away', { condition: { failure: { icon: null } } }],
  ['several conditions do', { specificConditions: { failureAttributes: { icon: null } } }],
  ['one of them does', { conditions: [{ successAttributes: { icon: null } }] }],
  ['a test of an entry does', node({ success: { icon: null }, failure: { icon: null } })],
  [
    'the chosen item loses an attribute',
    press({ params: { selectedProps: { attributes: { disabled: null } } } }),
  ],
  ['what belongs to it does, too', { selectedProps: { subComponentAttributes: { card: { badge: null } } } }],
  ['an item that is not chosen loses an attribute', { unSelectedProps: { disabled: null } }],

  ['the user has no email address any more', { userInfo: { email: null } }],
  ['an account for funds has no folio any more', { investorDetails: { folio: null } }],

  ['the bar of a news card is green, and not of the usual colour', node({ bottomBarColor: null })],
  ['a page opens only while a value is empty, and not while it is ""', { compareValue: null }],
  ['a row has no live price, not even the usual one', { customRealtimeProps: { priceStateKey: null } }],
  ['who has no holdings has a total of 0; without this field it is unknown', { portfolio_balance: null }],
  ['a card without a title is not drawn', node({ titleProps: null })],
  ['an amount has two decimals', press({ params: { validations: { precision: null } } })],
  ['the user hears earlier than usual that a bank is slow', node({ waitMessageTime: null })],

  ['the backend clears what it has stored', { queries: [{ variables: { nominee: { name: null } } }] }],
  ['an order does, too', press({ queryMutationParams: { queryMutationVariables: { target: null } } })],
])('null is a value where %s', (_, sent) => expect(withoutNull(sent)).toStrictEqual(sent));

test("the answer that is the user's own record keeps it, to empty what is known", () => {
  expect(withoutNull({ email: null, more: { a: null } }, 'userKycData')).toEqual({ email: null, more: {} });
});

test('a node that comes again gives the same object', () => {
  const sent = node({ icon: null });
  expect(withoutNull({ sent }).sent).toBe(withoutNull({ sent }).sent);
});

test('data without null stays the same object', () => {
  const whole = { rows: [{ a: 1 }] };
  const { kept } = withoutNull({ kept: whole, gone: null as unknown });
  expect(kept).toBe(whole);
});
