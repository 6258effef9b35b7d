import type { AnyRecord } from '@/core/records';
import { closeBottomSheet, openBottomSheetWith } from '@/data/store/sheets';
import { store } from '@/data/store/store';

/** The sheet of the list of alerts. No other page shows it. */
export const DELETION = 'deletePriceAlert';

export const askToDelete = ({ symbol, id }: AnyRecord) =>
  openBottomSheetWith(DELETION, { payloadData: { symbol, id } });

/** Closes the question about this alert, or about any; never another sheet, which may have taken its place. */
export function stopAsking(id?: unknown) {
  const { currentBottomSheet, payloadData } = store.getState().bottomSheet;
  if (currentBottomSheet === DELETION && (id === undefined || payloadData?.id === id)) closeBottomSheet();
}
