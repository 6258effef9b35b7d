import { setEntries } from '@/data/store/entries';
import { closeBottomSheet } from '@/data/store/sheets';

/** Closes the sheet above every page, whoever has opened it: a layout by the component state, or code by the store. */
export function closeSheet() {
  setEntries({ currentBottomSheet: '', showBottomSheet: false });
  closeBottomSheet();
}
