import { act, fireEvent, waitFor } from '@testing-library/react';
import { store } from '@/data/store/store';

/** Types as soon as the keypad takes digits: an entry that is being checked is emptied afterwards. */
export async function typeKeys(keys: string) {
  await waitFor(() => {
    if (store.getState().authReducer.isAuthPinLoading)
      throw new Error('the last entry is still being checked');
  });
  await act(async () => {});
  for (const key of keys) fireEvent.keyDown(document.body, { key });
}
