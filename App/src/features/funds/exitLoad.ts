/*
 * Toggles the exit load sheet in the store, returning nothing.
 */
import { toggleExitLoadBottomSheet } from '@/data/store/assets';
import { store } from '@/data/store/store';

export const updateExitLoadBottomSheet = () => void store.dispatch(toggleExitLoadBottomSheet());
