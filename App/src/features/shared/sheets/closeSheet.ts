import { setEntries } from '@/data/store/entries';
import { closeBottomSheet } from '@/data/store/sheets';

/**
 * Closes the sheet that can lie above any page. Layouts open it by store entries and code by the `bottomSheet` slice,
 * so both are reset.
 */
export function closeSheet() {
  setEntries({ currentBottomSheet: '', showBottomSheet: false });
  closeBottomSheet();
}
