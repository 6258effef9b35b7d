import { act } from '@testing-library/react';
import { store } from '@/data/store/store';
import { openNames, openScreens } from './navigation';

/** Presses something on the home, and tells which page or sheet has opened, if any. */
export function openedBy(press: () => unknown): string {
  openScreens('HOME');
  act(() => void press());
  return openNames()?.slice(1).join() || store.getState().bottomSheet.currentBottomSheet || '';
}
