/*
 * Opens the global sheet from both sources and closes it once. The bank sheet must not reappear
 * from the store when the layout's name is cleared.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { setEntries } from '@/data/store/entries';
import { openBottomSheet } from '@/data/store/sheets';
import { drawGlobalSheet } from '@/testing/sheet';

const KYC = 'Forgetting Something?';
const BANK = 'Account Details Needed';

test('a sheet can be named by a layout or by the store, and closing it clears both', async () => {
  await drawGlobalSheet();
  openBottomSheet('completeBankDetails');
  await screen.findByText(BANK);
  setEntries({ currentBottomSheet: 'completeKyc' });
  await screen.findByText(KYC);
  fireEvent.click(screen.getByText('Close'));
  await waitFor(() => expect(screen.queryByText(KYC)).toBeNull());
  expect(screen.queryByText(BANK)).toBeNull();

  // The same sheet opens again by the store, so closing has left nothing behind that blocks it.
  openBottomSheet('completeKyc');
  await screen.findByText(KYC);
});
