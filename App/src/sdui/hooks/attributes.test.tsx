/*
 * Renders hooks on small layout nodes and compares the attributes or children that come out with
 * what the store holds. Most checks go through one helper, which fills the store with the same
 * entries, mounts the hook and hands back the attributes, or null for a hidden node. The cases
 * lean on the difference between an entry that is missing, one that is null, and one that is falsy
 * but there, such as 0 or false. The last test also changes entries after mounting, to show which
 * changes a node follows.
 */
import { act } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { DataHook, LayoutNode } from '@/core/layout';
import { setEntries } from '@/data/store/entries';
import { actions } from '@/sdui/actions/fragment';
import { install } from '@/sdui/kit/registries';
import { onlyEntries } from '@/testing/entries';
import { onScreen } from '@/testing/screen';
import { useFormSubmit } from './form';
import { useChildrenFromState, useReadState, useShownByState } from './stateNodes';
import { useInputChangeHook } from './textInput';
import { useUpdateAttributes } from './updateAttributes';

// Has to run before a hook renders: one mapper below names its function, formatCurrency, only by a
// text.
install([actions]);
/**
 * There is no entry "absent", and the cases rely on that. "card-2" is what the identifier "card"
 * with index 2 leads to.
 */
const state = {
  flag: false,
  nothing: null,
  fine: { value: '1234.5', error: '' },
  wrong: { value: '5', error: 'too small' },
  zero: 0,
  card: { title: 'From the state', amount: '1500' },
  'card-2': { title: 'Chosen' },
  symbol_main: 'BRK.B',
  shares: { 'BRK.B': { price: '$410' }, other: { price: '$1' } },
};

/** What the hook makes of the node's attributes; null when it hides the node. */
function attributesBy(useData: DataHook, node: LayoutNode) {
  // Each call starts from the same entries, so no case sees what an earlier one wrote.
  onlyEntries(state);
  // The title comes before the node's own attributes, so a node may replace it. Where "Own" is
  // still there in a result, the state did not touch the title.
  const shown = onScreen(useData, { ...node, attributes: { title: 'Own', ...node.attributes } }).shown();
  return shown?.attributes ?? null;
}

const details = (dataFetchDetails: LayoutNode['dataFetchDetails'], node: LayoutNode = {}) => ({
  ...node,
  dataFetchDetails,
});
const choice = { success: { color: 'green' }, failure: { color: 'red' } };

// The third column is the whole set of attributes, or null when the node is hidden. In "one asset
// among many", symbol_main leads to BRK.B, so the price is $410 and not the $1 of the other asset;
// the next row gives BRK.B itself, which is no entry, and gets the same price.
test.each<[string, LayoutNode, object | null]>([
  ['a hidden node', details({ itemIsVisibleStateKey: 'flag' }), null],
  ['null hides too', details({ itemIsVisibleStateKey: 'nothing' }), null],
  ['without an entry it shows', details({ itemIsVisibleStateKey: 'absent' }), { title: 'Own' }],
  ['an entry of its own', details({ stateKey: 'card' }), { title: 'From the state', amount: '1500' }],
  ['an item of a list', { attributesIdentifier: 'card', index: 2 }, { title: 'Chosen' }],
  [
    'an item that is not chosen',
    { attributesIdentifier: 'card', index: 3, unSelectedProps: { title: 'Other' } },
    { title: 'Other' },
  ],
  [
    'entries, where they hold something',
    details({ mapper: { title: 'card.title', price: 'nothing' } }),
    { title: 'From the state' },
  ],
  [
    'one asset among many',
    details({ stateKey: 'shares', symbol: 'symbol_main', mapper: { price: 'price' } }),
    { title: 'Own', price: '$410' },
  ],
  [
    'one asset among many, in a list',
    details(
      { stateKey: 'shares', symbol: 'BRK.B', mapper: { price: 'price' } },
      { index: 3, unSelectedProps: { title: 'Other' } },
    ),
    { title: 'Own', price: '$410' },
  ],
  [
    'a value that an action computes',
    details({ stateKey: 'card', mapper: { title: { functionName: 'formatCurrency', params: 'amount' } } }),
    { title: '₹1,500.00', amount: '1500' },
  ],
  [
    'all filled in',
    details({ condition: { identifiers: ['fine'], ...choice } }),
    { title: 'Own', color: 'green' },
  ],
  [
    'a complaint',
    details({ condition: { identifiers: { fine: 1, wrong: 1 }, ...choice } }),
    { title: 'Own', color: 'red' },
  ],
  ['a bare 0', details({ condition: { identifiers: ['zero'], ...choice } }), { title: 'Own', color: 'red' }],
])('attributes from the state: %s', (_, node, attributes) => {
  // toEqual passes over keys that are undefined but not over null, so a mapped entry that is null
  // must not reach the attributes as null.
  expect(attributesBy(useUpdateAttributes, node)).toEqual(attributes);
});

test('a field shows its amount as amounts are written, and the complaint about it', () => {
  const field = (stateIdentifier: string) =>
    attributesBy(useInputChangeHook, { stateIdentifier, attributes: { isValueFormatted: true } });
  expect(field('fine')).toMatchObject({ value: '1,234.5', errorMessage: '' });
  expect(field('wrong')).toMatchObject({ value: '5', errorMessage: 'too small' });
});

test('a form can be sent when the entries of its last action are there, and sends them', () => {
  // The keys belong to onClick, the last action. onBlur stands before it without any, and must not
  // decide whether the form can be sent.
  const submit = (...keys: string[]) =>
    attributesBy(useFormSubmit, {
      componentIdentifier: 'submitForm_main',
      attributes: {
        actions: {
          onBlur: { name: 'a' },
          onClick: { name: 'b', params: { page: 'x' }, stateIdentifier: keys },
        },
      },
    });
  // 0 and false count as filled in and are sent beside the action's own page; null, below,
  // disables the form.
  expect(submit('zero', 'flag')).toMatchObject({
    disabled: false,
    actions: { onClick: { params: { page: 'x', zero: 0, flag: false } } },
  });
  expect(submit('zero', 'nothing')).toMatchObject({ disabled: true });
});

test.each([
  ['flag', true, false],
  ['nothing', true, false],
  ['absent', true, true],
  ['absent', undefined, false],
])('an entry decides whether a node shows: %s, at first %s', (stateKey, initialValue, isShown) => {
  // A hidden node gives null, while even an empty attributes object is truthy. The first two rows
  // show that the initial value counts only without an entry.
  expect(!!attributesBy(useShownByState, details({ stateKey, initialValue }))).toBe(isShown);
});

test('what an earlier screen has left in a list gives way to the children of the node', () => {
  onlyEntries({ list: [{ type: 'old' }] });
  const node = { stateIdentifier: 'list', stateType: 'array', subComponents: [{ type: 'own' }] } as const;
  expect(onScreen(useChildrenFromState, node).shown()?.subComponents).toEqual([{ type: 'own' }]);
});

test('a node keeps what it has read of an asset until the records change', () => {
  onlyEntries({ shares: { a: { price: 1 }, b: { price: 2 } }, symbol: 'a' });
  const card = onScreen(
    useReadState,
    details({
      listenToStateIdentifier: 'shares',
      symbolIdentifier: 'symbol',
      attributeToUpdate: { price: 'price', all: '<ENTIRE>' },
    }),
  );
  // Choosing b alone changes nothing on the card. Only the new shares make it read again, and then
  // it uses the symbol of that moment, so the price goes from 1 to 3.
  act(() => setEntries({ symbol: 'b' }));
  expect(card.shown()?.attributes).toEqual({ price: 1, all: { price: 1 } });
  act(() => setEntries({ shares: { b: { price: 3 } } }));
  expect(card.shown()?.attributes).toEqual({ price: 3, all: { price: 3 } });
});
