import { act, fireEvent, waitFor } from '@testing-library/react';
import { store } from '@/data/store/store';

/** Types on the keypad, once it takes digits: after a check it first empties itself. */
export async function typeKeys(keys: string) {
  await waitFor(() => {
    if (!document.querySelector('[data-testid=cl]')) throw new Error('no keypad');
    if (store.getState().authReducer.isAuthPinLoading)
      throw new Error('the last entry is still being checked');
  });
  await act(async () => {});
  for (const key of keys) fireEvent.keyDown(document.body, { key });
}
