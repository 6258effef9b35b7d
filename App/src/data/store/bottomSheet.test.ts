import { expect, test } from 'vitest';
import {
  bottomSheet,
  closeBottomSheet,
  openBottomSheet,
  toggleBottomSheet,
  toggleMutualFundBottomSheet,
  toggleTosBottomSheet,
} from './bottomSheet';

const open = openBottomSheet({ bottomSheetName: 'completeKyc' });
const item = toggleBottomSheet({ showBottomSheet: true, name: 'BTC', id: 7 });
const terms = { currentBottomSheet: 'tosBottomSheet', consent: ['fixed-deposit'], queryParams: { a: 1 } };
const closed = { currentBottomSheet: '', showBottomSheet: false };

test.each([
  [
    'the sheet of an item leaves the named one open',
    [open, item],
    { currentBottomSheet: 'completeKyc', showBottomSheet: true, id: 7 },
  ],
  [
    'the sheet of another item forgets the first',
    [item, toggleBottomSheet({ name: 'ETH' })],
    { showBottomSheet: false, name: 'ETH', id: undefined },
  ],
  ['closing keeps what the sheet was about', [item, closeBottomSheet()], { ...closed, name: 'BTC', id: 7 }],
  [
    'the terms take the rest as their data',
    [item, toggleTosBottomSheet(terms)],
    {
      showBottomSheet: false,
      currentBottomSheet: 'tosBottomSheet',
      payloadData: { consent: ['fixed-deposit'] },
      queryParams: undefined,
    },
  ],
  [
    'a sheet for funds also takes query parameters',
    [toggleMutualFundBottomSheet(terms)],
    { payloadData: { consent: ['fixed-deposit'] }, queryParams: { a: 1 } },
  ],
  [
    'no name closes the terms',
    [toggleTosBottomSheet(terms), toggleTosBottomSheet({ currentBottomSheet: '' })],
    { ...closed, payloadData: undefined },
  ],
])('%s', (_, actions, state) => {
  expect(actions.reduce(bottomSheet, undefined)).toMatchObject(state);
});
