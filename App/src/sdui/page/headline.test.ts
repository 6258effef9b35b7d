import { expect, test } from 'vitest';
import { headlineOf } from './headline';

const text = (words: string, attributes = {}) => ({
  type: 'text',
  attributes: { text: words, ...attributes },
});
const h2 = { variant: 'header2' };

test('a page is called by the first heading that the user sees, but not by an amount or a closed sheet', () => {
  const nodes = [
    text('Hidden', { ...h2, isHide: true }),
    { type: 'bottomSheet', subComponents: [text('Delete it?', h2)] },
    { type: 'box', subComponents: [text('You pay'), text('₹2,450.00', h2)] },
    text('Check your order', h2),
  ];
  expect(headlineOf(nodes, true)).toBe('Check your order');
  expect(headlineOf(nodes)).toBe('You pay');
});
