import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { setCompleteBankDetailsBottomSheet, setCompleteKycBottomSheet } from '@/data/store/bottomSheet';
import { store } from '@/data/store/store';
import { modifyMultipleLocalState } from '@/sdui/kit/componentState';
import { drawGlobalSheet } from '@/testing/sheet';

const KYC = 'Forgetting Something?';
const BANK = 'Account Details Needed';

test('a layout and the store name the same sheet, and its button closes it for both', async () => {
  await drawGlobalSheet();
  store.dispatch(setCompleteBankDetailsBottomSheet());
  await screen.findByText(BANK);
  modifyMultipleLocalState({ currentBottomSheet: 'completeKyc' });
  await screen.findByText(KYC);
  fireEvent.click(screen.getByText('Close'));
  await waitFor(() => expect(screen.queryByText(KYC)).toBeNull());
  expect(screen.queryByText(BANK)).toBeNull();

  store.dispatch(setCompleteKycBottomSheet());
  await screen.findByText(KYC);
});
