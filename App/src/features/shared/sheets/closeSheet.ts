import { closeBottomSheet } from '@/data/store/bottomSheet';
import { store } from '@/data/store/store';
import { modifyMultipleLocalState } from '@/sdui/kit/componentState';

/** Closes the sheet above every page, whoever has opened it: a layout by the component state, or code by the store. */
export function closeSheet() {
  modifyMultipleLocalState({ currentBottomSheet: '', showBottomSheet: false });
  store.dispatch(closeBottomSheet());
}
