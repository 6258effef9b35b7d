import { beforeEach, expect, test } from 'vitest';
import { put } from './put';
import { closeBottomSheet, openBottomSheet, openBottomSheetWith } from './sheets';
import { clearStore, store } from './store';

beforeEach(clearStore);

const item = () => put('bottomSheet', { showBottomSheet: true, name: 'BTC', id: 7 });
const terms = () => openBottomSheetWith('tosBottomSheet', { payloadData: { consent: ['lumeth'] } });

test.each([
  [
    'a named sheet and that of an item stand side by side',
    [item, () => openBottomSheet('completeKyc')],
    { currentBottomSheet: 'completeKyc', showBottomSheet: true, name: 'BTC' },
  ],
  [
    'one with data closes that of an item',
    [item, terms],
    { currentBottomSheet: 'tosBottomSheet', showBottomSheet: false, name: '', id: undefined },
  ],
  [
    'closing keeps what the sheets were about',
    [terms, item, closeBottomSheet],
    {
      currentBottomSheet: '',
      showBottomSheet: false,
      name: 'BTC',
      id: 7,
      payloadData: { consent: ['lumeth'] },
    },
  ],
])('%s', (_, steps, state) => {
  for (const step of steps) step();
  expect(store.getState().bottomSheet).toMatchObject(state);
});
