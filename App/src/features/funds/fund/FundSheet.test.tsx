import { screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { closeBottomSheet, openBottomSheetWith } from '@/data/store/sheets';
import { sandbox } from '@/testing/sandbox';
import { drawGlobalSheet } from '@/testing/sheet';

test('a fund sheet is loaded again for each opening, and closing it sends no request', async () => {
  await drawGlobalSheet();
  const open = (fund: string) =>
    openBottomSheetWith('mutualFundBottomSheet', { queryParams: { a: 1 }, payloadData: { fund } });
  open('one');
  await screen.findByText('What is a SIP?');
  open('two');
  await waitFor(async () => expect(await sandbox.arrived('getMutualFundBottomSheetLayout')).toHaveLength(2));
  closeBottomSheet();
  await waitFor(() => expect(screen.queryByText('What is a SIP?')).toBeNull());
  const [asked, ...more] = await sandbox.arrived('getMutualFundBottomSheetLayout');
  expect(asked?.args.params).toEqual({
    currentBottomSheet: 'mutualFundBottomSheet',
    queryParams: { a: 1 },
    disableMFRiskProfile: false,
  });
  expect(more).toHaveLength(1);
});
