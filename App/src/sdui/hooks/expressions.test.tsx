/*
 * Runs the four expression hooks against one fixed component state and compares only the
 * attributes that each hook adds or changes. An empty result therefore means that the node kept
 * what the layout gave it, which is the expected outcome wherever a value is missing or a test
 * cannot be decided. The tables pair a node's attributes or details with that difference.
 */
import { renderHook } from '@testing-library/react';
import { beforeAll, expect, test } from 'vitest';
import type { DataHook, LayoutNode } from '@/core/layout';
import { LiveContext, LiveState } from '@/core/react/tracked';
import { patternLibrary } from '@/sdui/kit/patterns';
import { useCustomExpression, useExpressionHook, useMathExpression, useRegexExpression } from './expressions';

// Without the loaded library the pattern hook computes nothing, and the rows that expect a colour
// would get an empty result. Returning the promise makes the tests wait for it.
beforeAll(() => patternLibrary.fetch());

/**
 * Entries come both bare and as a field with value and error, since the hooks have to read either
 * form. "absent" and "c" are left out on purpose.
 */
const componentState = {
  qty_main: { value: '5', error: '' },
  pin_main: { value: '560001', error: '' },
  short_main: '5600',
  amount_main: '₹1,500',
  low: 10,
  high: '1500',
  list: [],
  empty: { value: '', error: '' },
  bal_main: '$& 12345.6',
  total: 12345.678,
  a: 2,
  b: 3,
  minus: '-5%',
  emptied: null,
  words: 'null and void',
};

/** The attributes that the hook changes or adds. */
function changed(useHook: DataHook, node: LayoutNode) {
  // The state never changes, so subscribing does nothing and the first render is all that counts.
  const live = new LiveState({
    getState: () => ({ localState: { componentState } }),
    subscribe: () => () => {},
  });
  const { result } = renderHook(() => useHook(node, {}, false), {
    wrapper: ({ children }) => <LiveContext value={live}>{children}</LiveContext>,
  });
  const shown = { ...(result.current?.itemData ?? node).attributes };
  // What is left is the difference. An attribute that the hook sets to the value it already had
  // counts as unchanged.
  for (const [name, value] of Object.entries(node.attributes ?? {}))
    if (shown[name] === value) delete shown[name];
  return shown;
}

// An expression names an entry with "_exp" after its key. Precision cuts and does not round:
// 12345.678 becomes 12345.6 and then ₹12,345.60. In the row with "--", formatting hides the "0" of
// a missing entry, so the hook must also look at the unformatted result.
test.each([
  [{ expression: 'qty_main_exp * 10', expressionKey: 'children', prefix: '₹' }, { children: '₹50' }],
  [
    { expression: 'absent_exp * 10', expressionKey: 'children', prefix: '₹', children: 'Enter an amount' },
    {},
  ],
  [
    {
      expression: 'absent_exp',
      expressionKey: 'children',
      applyFormatting: true,
      currencyFormatter: true,
      children: '--',
    },
    {},
  ],
  [{ expression: 'qty_main_exp > 10', expressionKey: 'isActive' }, { isActive: false }],
  [{ expression: 'qty_main_exp * 10' }, {}],
  [
    {
      expression: 'total_exp',
      expressionKey: 'children',
      applyFormatting: true,
      precision: 1,
      currencyFormatter: true,
    },
    { children: '₹12,345.60' },
  ],
  [
    { expression: 'total_exp', expressionKey: 'children', applyFormatting: true, nFormatter: true },
    { children: '12.3K' },
  ],
])('an expression: %j', (attributes, result) => {
  expect(changed(useExpressionHook, { attributes })).toEqual(result);
});

const success = { color: 'green' };
const failure = { color: 'red' };

// 5600 has four digits and fails, but a missing or empty entry gets neither choice, so an
// untouched field shows no complaint.
test.each([
  ['^[0-9]{6}$', 'pin_main', success],
  ['^[0-9]{6}$', 'short_main', failure],
  ['^[0-9]{6}$', 'absent', {}],
  ['^[0-9]{6}$', 'empty', {}],
])('the pattern %s on %s', (expression, stateKey, result) => {
  expect(changed(useRegexExpression, { attributes: { expression, stateKey, success, failure } })).toEqual(
    result,
  );
});

// ₹1,500 is read as 1500 and is in range because both ends belong to it. A missing limit leaves
// the test undecided. An empty list is truthy and so has a value, the text "5" is not equal to the
// number 5, and no pairs at all do not count as equal. "constructor" finds no test because only
// the table's own keys are looked up.
test.each([
  ['in-range', { value: 'amount_main', range_min: 'low', range_max: 'high' }, success],
  ['in-range', { value: 'qty_main', range_min: 'low', range_max: 'high' }, failure],
  ['in-range', { value: 'qty_main', range_min: 'low', range_max: 'absent' }, {}],
  ['hasValue', { value: 'list' }, success],
  ['hasValue', { value: 'empty' }, {}],
  ['equal', { value: 'qty_main', compareToValue: 5 }, failure],
  [
    'equal',
    [
      { value: 'qty_main', compareToValue: '5' },
      { value: 'low', compareToValue: 10 },
    ],
    success,
  ],
  ['equal', [], {}],
  ['constructor', { value: 'list' }, {}],
])('the test "%s" of %j', (operation, identifiers, result) => {
  expect(changed(useMathExpression, { attributes: { operation, identifiers, success, failure } })).toEqual(
    result,
  );
});

test('attributes are taken from entries, also into a template', () => {
  // bal_main begins with "$&", which in a replacement text would insert the matched key again. It
  // has to come out unchanged.
  const replace = { operation: 'replace', stateIdentifier: 'bal_main', value: 'You have bal_main left' };
  const updateProps = {
    color: 'low',
    label: replace,
    total: { ...replace, stateIdentifier: 'total', value: 'total in all', shouldFormatNumber: true },
    nothing: { ...replace, stateIdentifier: 'absent', value: 'absent left' },
  };
  const attributes = { operation: 'hasValue', identifiers: { value: 'low' }, success, updateProps };
  expect(changed(useMathExpression, { attributes })).toEqual({
    color: 10,
    label: 'You have $& 12345.6 left',
    total: '₹12,345 in all',
    nothing: ' left',
  });
});

// With a = 2 and b = 3, rest is 0 and isOff is false, so both are dropped unless allowFalsy is
// set. A result that fails takes the others with it, even a total already computed. In the row
// with paths, c is the third name and so reads the third path, minus, whose "-5%" loses its sign.
test.each([
  [{ expressions: { total: 'a + b' } }, { total: 5 }],
  [{ expressions: { total: 'a + b', text: '"of " + c' } }, {}],
  [{ expressions: { total: 'a + b', rest: 'a - 2', isOff: 'a > b' } }, { total: 5 }],
  [
    { expressions: { rest: 'a - 2', isOff: 'a > b' }, allowFalsy: true },
    { rest: 0, isOff: false },
  ],
  [{ expressions: { total: 'a + b', wrong: 'a +' } }, {}],
  [
    {
      expressions: { change: 'c' },
      expressionCalcParams: ['a', 'b', 'minus'],
      isDeepStateCalc: true,
      isRemovePrefixSign: true,
    },
    { change: '5%' },
  ],
  [{ expressions: { price: 'minus + emptied' }, expressionParams: ['minus', 'emptied'] }, {}],
  [
    { expressions: { text: '"It is " + words' }, expressionParams: ['words'] },
    { text: 'It is null and void' },
  ],
  [{ expressions: { total: 'a' }, isExpression: false }, {}],
])('expressions over named entries: %j', (details, result) => {
  // The defaults come first, so that a row can replace the names or switch the expressions off.
  const dataFetchDetails = { isExpression: true, expressionParams: ['a', 'b', 'c'], ...details };
  expect(changed(useCustomExpression, { dataFetchDetails })).toEqual(result);
});
