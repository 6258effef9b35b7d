import type { AnyRecord } from '@/core/records';
import { closeBottomSheet, openBottomSheetWith } from '@/data/store/sheets';
import { store } from '@/data/store/store';

/** Name of the sheet that asks before an alert is deleted. Only the list of alerts shows it. */
export const DELETION = 'deletePriceAlert';

export const askToDelete = ({ symbol, id }: AnyRecord) =>
  openBottomSheetWith(DELETION, { payloadData: { symbol, id } });

/**
 * Closes the sheet that asks about this alert, or about any alert when there is no `id`. Another sheet that has taken
 * its place stays open.
 */
export function stopAsking(id?: unknown) {
  const { currentBottomSheet, payloadData } = store.getState().bottomSheet;
  if (currentBottomSheet === DELETION && (id === undefined || payloadData?.id === id)) closeBottomSheet();
}
