import { act, fireEvent, waitFor } from '@testing-library/react';
import { store } from '@/data/store/store';

/** Types as soon as there is a keypad that takes digits: an entry that is being checked is emptied afterwards. */
export async function typeKeys(keys: string) {
  await waitFor(() => {
    if (!document.querySelector('[data-testid=cl]')) throw new Error('no keypad');
    if (store.getState().authReducer.isAuthPinLoading)
      throw new Error('the last entry is still being checked');
  });
  await act(async () => {});
  for (const key of keys) fireEvent.keyDown(document.body, { key });
}
