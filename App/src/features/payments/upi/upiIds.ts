import type { Action } from '@/core/layout';
import { type AnyRecord, readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { put } from '@/data/store/put';
import { store } from '@/data/store/store';

/** Opens the sheet in which the user adds a UPI ID, or closes it. */
export const handleAddUpiId: Action<unknown, { logServiceEvent?: AnyRecord }> = ({ logServiceEvent }) => {
  logRecord(readPath(logServiceEvent, 'handleAddUpiId'), { SaveForLater: true });
  const { upiConsentBottomSheetLayout, isAcknowledgementBottomsheetOpen } = store.getState().upi;
  if (upiConsentBottomSheetLayout)
    put('upi', { isAcknowledgementBottomsheetOpen: !isAcknowledgementBottomsheetOpen });
};

export const closeUpiSheet = () => put('upi', { isAcknowledgementBottomsheetOpen: false });

/** Notes that the user lets the app store their UPI IDs. The sheet then shows the form for one. */
export const handleConsent: Action<{ logServiceEvent?: AnyRecord }> = ({ params }) => {
  logRecord(params.logServiceEvent);
  put('upi', { hasUserConsent: true, isAcknowledgementBottomsheetOpen: true });
};
