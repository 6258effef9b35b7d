import { act } from '@testing-library/react';
import { store } from '@/data/store/store';
import { openNames, openScreens } from './navigation';

/** What a press on the home leads to: the name of a page or of a sheet, or nothing. */
export function openedBy(press: () => unknown): string {
  openScreens('HOME');
  act(() => void press());
  return openNames()?.slice(1).join() || store.getState().bottomSheet.currentBottomSheet || '';
}
