import { expect, test } from 'vitest';
import { readPath } from '@/core/records';
import { type Conditions, expressionAttributes, updateAttributesBasedOnConditions } from './attributes';
import { resolveScopeBlock } from './scopeBlock';
import { resolveExpression } from './tokens';

const componentState = {
  qty_main: { value: '2', error: '' },
  price_main: 150,
  empty_main: { value: '', error: '' },
  cleared_main: { value: undefined, error: 'Invalid input' },
  off_main: false,
  free_main: 0,
  total_main: '1,500',
  formula_main: '1+1',
  plan_main: 'Monthly  plan',
  form: { fee_main: 5 },
};
const get = (path: string) => readPath({ localState: { componentState } }, path);

test.each([
  ['qty_main_exp * price_main_exp', 300],
  ['empty_main_exp * 2', 0],
  ['free_main_exp + 5', 5],
  ['off_main_exp * 2', '0'],
  ['absent_main_exp * 2', '0'],
  ['cleared_main_exp * 2', '0'],
  ['total_main_exp', '1,500'],
  ['formula_main_exp * 3', 4],
  ['price_main_expiry', '150iry'],
  [undefined, '0'],
  [{ identifier: 'plan_main', keys: { Monthly__plan: 'price_main_exp / 2' } }, 75],
  [{ identifier: 'plan_main', keys: {}, default: '1' }, '0'],
  [{ identifier: 'absent', keys: {}, default: 'price_main_exp' }, 150],
  [{ identifier: 'plan_main', keys: { constructor: '' } }, '0'],
])('%j gives %j', (expression, value) => {
  expect(resolveExpression(expression, get)).toBe(value);
});

test('tokens can name the fields of one entry', () => {
  expect(resolveExpression('fee_main_exp + 1', get, 'form')).toBe(6);
});

test('attributes take the values of their expressions, at any depth', () => {
  const attributes = {
    isDisabled: 'price_main < 200',
    label: 'Buy',
    maxLength: 3,
    list: ['price_main', { text: 'qty_main_exp', other: 'other_main' }],
  };
  expect(expressionAttributes(attributes, ['price_main'], get)).toEqual({
    isDisabled: true,
    label: 'Buy',
    maxLength: 3,
    list: [150, { text: 2, other: 'other_main' }],
  });
  expect(expressionAttributes(attributes, undefined, get)).toMatchObject({ isDisabled: 'price_main < 200' });
});

const condition = (expression: string, n: number) => ({
  expression,
  successAttributes: { yes: n },
  failureAttributes: { no: n },
});
const holds = 'qty_main == 2';
const fails = 'price_main > 200';

test.each<[Conditions, object]>([
  [{ verifyEach: true, conditions: [condition(holds, 1), condition('price_main_exp > 1', 2)] }, { yes: 2 }],
  [
    { verifyEach: true, conditions: [condition(holds, 1), condition(fails, 2), condition(fails, 3)] },
    { no: 2 },
  ],
  [{ verifyEach: true, conditions: [condition('true', 1)] }, { no: 1 }],
  [{ verifyAll: true, successAttributes: { all: 1 }, conditions: [] }, { all: 1 }],
  [
    { verifyAll: true, verifyEach: true, failureAttributes: { all: 0 }, conditions: [condition(fails, 1)] },
    { all: 0 },
  ],
  [{ conditions: [condition(holds, 1)] }, {}],
  [{ verifyAll: true, successAttributes: { all: 1 } }, {}],
])('conditions %# choose their attributes', (block, attributes) => {
  expect(updateAttributesBasedOnConditions(block, ['qty_main', 'price_main'], get)).toEqual(attributes);
});

test.each([
  [{}, {}, { x: 2, y: 20 }],
  [{ x: 'x_main' }, { x: 5 }, { x: 5, y: 50 }],
  [{ x: 'x_main' }, {}, { x: 2, y: 20 }],
])('a block with the identifiers %j and their values %j gives %j', (identifiers, values, results) => {
  const block = {
    identifiers,
    defaultValues: { x: 1 },
    localVariables: { x: 'x + 1', y: 'x * 10' },
    expressions: { x: 'x', y: 'y' },
  };
  expect(resolveScopeBlock(block, values)).toEqual(results);
});
