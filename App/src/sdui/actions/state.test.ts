import { expect, test } from 'vitest';
import { entries } from '@/data/store/entries';
import { onlyEntries } from '@/testing/entries';
import { postFormControlChange } from './state';

test.each([
  [null, true],
  ['long', false],
])('a condition of null asks whether the entry is empty: %s, %s', (term, isTicked) => {
  onlyEntries({ term, child: true });
  postFormControlChange({
    params: {},
    action: 'CONDITIONAL',
    groupParentIds: ['parent'],
    groupChildrenIds: ['child'],
    condition: { id: 'term', value: null, onFailureValue: false },
  });
  expect(entries().parent).toBe(isTicked);
});
