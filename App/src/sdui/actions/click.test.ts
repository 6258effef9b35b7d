/*
 * Drives onComponentClick against the component state and compares the entries it leaves behind.
 * The two tables cover what a press writes and when its follow-up action runs, and their cases
 * start from entries set by onlyEntries, so none builds on the one before. The last two tests
 * cover queries, where a newer click for the same list takes the place of the older one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { sleep } from '@/core/async';
import { client } from '@/data/graphql/client';
import { entries } from '@/data/store/entries';
import { install } from '@/sdui/kit/registries';
import { onlyEntries } from '@/testing/entries';
import { sandbox } from '@/testing/sandbox';
import { onComponentClick } from './click';
import { actions } from './fragment';

install([actions]);
beforeEach(() => sandbox.reset());

/**
 * pill-note-0 and my-card-2 end like the earlier selections pill-0 and card-2, but the name before
 * the number differs, so choosing item 3 must leave them in place.
 */
const state = {
  price_main: 5,
  known: 1,
  'pill-0': 'a',
  'pill-note-0': 'mine',
  'card-2': 'b',
  'my-card-2': 'mine',
};
const coin = { symbol: 'btc', name_main: 'Bitcoin' };

// In the row that computes in steps, price is 5 from price_main, and fee finds no entry called
// none, so the local '2' counts: 5 * 2 = 10.
test.each([
  ['stores what the widget reports', { stateIdentifier: 'x' }, 'a', { x: 'a' }],
  ['stores the value of the layout, false too', { stateIdentifier: 'x', value: false }, 'a', { x: false }],
  ['takes a press for no value', { stateIdentifier: 'x' }, { nativeEvent: {} }, { x: null }],
  ['empties entries', { value: { known: null } }, 'a', { known: null }],
  ['stores nothing where the layout says so', { stateIdentifier: 'x', value: null }, 'a', { x: null }],
  [
    'chooses by the reported text',
    { type: 'toggle', stateIdentifier: 'x', options: { buy: { value: 1 }, constructor: { value: 2 } } },
    'BUY',
    { x: 1 },
  ],
  [
    'fills only entries that are there',
    { value: 0, identifiers: { known: 'symbol', new: 'symbol' } },
    coin,
    { known: 'btc' },
  ],
  [
    'computes in steps',
    {
      value: 0,
      resolveExpressions: {
        identifiers: { price: 'price_main', fee: 'none' },
        localVariables: { fee: '2' },
        expressions: { x: 'price * fee' },
      },
    },
    undefined,
    { x: 10 },
  ],
  [
    'computes by the value',
    { expressions: { a: { identifier: 'x', expression: '-s-price_main_exp-s- * 3' } } },
    'a',
    { x: 15 },
  ],
  [
    'describes the chosen item, and it alone',
    {
      value: 'say "hi", price_main',
      selectedProps: {
        identifier: 'pill',
        index: 3,
        attributes: { label: '_value', size: 'sm' },
        subComponentAttributes: { card: { title: '_value', price: '₹price_main' } },
      },
    },
    undefined,
    {
      'pill-0': undefined,
      'card-2': undefined,
      'pill-3': { label: 'say "hi", price_main', size: 'sm' },
      'card-3': { title: 'say "hi", price_main', price: '₹5' },
    },
  ],
])('%s', async (_, params, reported, changed) => {
  onlyEntries(state);
  await onComponentClick({ params }, reported);
  // toEqual takes a key with the value undefined as missing, so 'pill-0': undefined means that the
  // entry was removed, while null means that it is there but empty.
  expect(entries()).toEqual({ ...state, ...changed });
});

// A condition of null blocks the action, while one left out falls back to {}, which is met
// whatever the entries hold. An entry expected to be null also counts as met when it does not
// exist.
test.each([
  [{ chosen_main: null }, {}, true],
  [{ chosen_main: null }, { chosen_main: null }, true],
  [{ chosen_main: null }, { chosen_main: 'btc' }, false],
  [{ chosen_main: 'btc' }, { chosen_main: 'btc' }, true],
  [null, {}, false],
  [undefined, {}, true],
])('with the condition %j and the entries %j the next action runs: %s', async (condition, held, runs) => {
  onlyEntries(held);
  const params = { identifiers: { done: true } };
  const callback = { action: 'updateComponentState', params, ...(condition !== undefined && { condition }) };
  await onComponentClick({ params: { callback } });
  expect(entries().done === true).toBe(runs);
});

const fill = (query: string, more = {}) =>
  onComponentClick({
    params: {
      dataFetchDetails: { query, params: { stateIdentifier: 'list', shimmerJSON: 'loading', ...more } },
    },
  });

test('a list shows a placeholder until its answer comes, and what it held when none does', async () => {
  onlyEntries({ list: ['old'] });
  const filling = fill('getActionDetails');
  expect(entries().list).toEqual(['loading']);
  // The second click finds ['loading'] in the list but must remember the ['old'] behind it, or its
  // failure would bring back the placeholder.
  const failing = fill('getActionFailure');
  await expect(Promise.all([failing, filling])).rejects.toThrow('always fails');
  expect(entries().list).toEqual(['old']);
  // The replaced click ends without an error and leaves the restored list alone.
  await filling;
  expect(entries().list).toEqual(['old']);
  await fill('getActionDetails');
  expect(entries().list).toHaveLength(2);
});

test('an answer that asks for its own request again is followed after a pause', async () => {
  const again = { params: { dataFetchDetails: { query: 'getActionDetails' } } };
  const query = vi
    .spyOn(client, 'query')
    .mockResolvedValue({ data: { a: { callBackName: 'onComponentClick', callBackParams: again } } } as never);
  // The click does not wait for the action that its answer asks for, so the sleep gives a second
  // request time to show up if it were sent at once.
  await onComponentClick(again);
  await sleep(50);
  expect(query).toHaveBeenCalledTimes(1);
  query.mockRestore();
});
