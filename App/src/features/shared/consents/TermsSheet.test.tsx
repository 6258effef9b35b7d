import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { toggleTosBottomSheet } from '@/data/store/bottomSheet';
import { store } from '@/data/store/store';
import { sandbox } from '@/testing/sandbox';
import { drawGlobalSheet } from '@/testing/sheet';

test('terms that do not arrive can be asked for again or left, but not tapped away', async () => {
  await drawGlobalSheet();
  await sandbox.fault({ operation: 'getTosBottomSheetLayout', kind: 'fail', times: 1 });
  store.dispatch(toggleTosBottomSheet({ currentBottomSheet: 'tosBottomSheet', consent: ['lumeth'] }));
  fireEvent.click(await screen.findByText('Try again'));
  await screen.findByText('Our terms have changed');
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  expect((await sandbox.arrived('getTosBottomSheetLayout'))[1]?.args.params).toEqual(['lumeth']);
});
