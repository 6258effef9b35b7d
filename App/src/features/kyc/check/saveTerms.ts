import { ipAddress } from '@/core/platform/ipAddress';
import { isRecord, writePath } from '@/core/records';
import { isOver } from '@/core/telemetry/errors';
import { SAVE_TOS_CONSENT } from '@/data/catalogue/kyc';
import { send } from '@/data/graphql/send';
import { entries, setEntries } from '@/data/store/entries';
import { closeSheet } from '@/features/shared/sheets/closeSheet';
import { tellEnd } from '@/sdui/kit/tellFailure';

/** Saves the terms that the user has ticked in the sheet. Saving them twice does no harm. */
export async function saveTosConsent() {
  const { consentData } = entries();
  if (!Array.isArray(consentData) || !consentData.length) return;
  const ip = await ipAddress();
  const consent = consentData
    .filter(isRecord)
    .map((term) => writePath(term, 'tosData.device_info.ip', ip))
    .map((term) => writePath(term, 'tosData.additional_data.timestamp', Date.now()));
  try {
    await send(SAVE_TOS_CONSENT, { params: { consent } }, { tellsSuccess: true });
  } catch (error) {
    if (!isOver(error)) tellEnd('error', 'This was not saved. Please try again');
    throw error;
  }
  closeSheet();
  setEntries({ lumethTos: false });
}
