import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { openBottomSheetWith } from '@/data/store/sheets';
import { sandbox } from '@/testing/sandbox';
import { drawGlobalSheet } from '@/testing/sheet';

test('terms that do not arrive can be asked for again or left, but not tapped away', async () => {
  await drawGlobalSheet();
  await sandbox.fault({ operation: 'getTosBottomSheetLayout', kind: 'fail', times: 1 });
  openBottomSheetWith('tosBottomSheet', { payloadData: { consent: ['lumeth'] } });
  fireEvent.click(await screen.findByText('Try again'));
  await screen.findByText('Our terms have changed');
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  expect((await sandbox.arrived('getTosBottomSheetLayout'))[1]?.args.params).toEqual(['lumeth']);
});
