import type { Action } from '@/core/layout';
import { navigate, replace } from '@/core/navigation/navigation';
import { type AnyRecord, own } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { entries, setEntries } from '@/data/store/entries';
import { closeBottomSheet, openBottomSheet, openBottomSheetWith } from '@/data/store/sheets';
import { runAction } from '@/sdui/kit/runAction';
import { type SheetChange, sheetChanges } from './sheetChanges';

interface Toggle extends SheetChange {
  /** "mutualFundBottomSheet" opens the sheet that the server builds. */
  currentBottomSheet?: string;
  /** Parameters of the request for the content of that sheet. */
  queryParams?: AnyRecord;
  /** The name in `sheetChanges` of another sheet that opens or closes. */
  name?: string;
}

/** Opens the sheet of a fund, changes another one of the page, or both. */
export const handleMFToggleBottomSheet: Action<Toggle> = ({ params }) => {
  const { currentBottomSheet, queryParams, ...payloadData } = params;
  if (currentBottomSheet === 'mutualFundBottomSheet')
    openBottomSheetWith(currentBottomSheet, { queryParams, payloadData });
  const changed = own(sheetChanges, params.name)?.(params);
  // the order pad logs its own button
  if (params.eventDetails?.screen_name !== 'Trade Button') logEvent(params.eventDetails);
  return changed;
};

export const closeMutualFundBottomSheet = () => closeBottomSheet();

/** Closes the sheet that has told the user what is missing, and opens the page that its button names. */
export const handleMFKycStatusBottomSheetNavigation: Action<AnyRecord> = ({ page, params }) => {
  closeBottomSheet();
  return page ? runAction('goToPage', { page, params }) : undefined;
};

interface DigioStep {
  /** The page of the identity check, with its parameters. */
  digioParams?: AnyRecord & { page?: string };
}

export const handleMFTos: Action<DigioStep> = ({ params: { digioParams } }) => {
  closeBottomSheet();
  return runAction('goToPage', { page: digioParams?.page, params: digioParams });
};

export const handleMFTosReplacePage: Action<DigioStep> = ({ params: { digioParams } }) => {
  closeBottomSheet();
  if (digioParams?.page) replace(digioParams.page.toUpperCase(), digioParams);
};

export const leaveAutopaySetup = () => {
  closeBottomSheet();
  navigate('PROFILE');
};

export const closeBottomSheetAndNavigate: Action<AnyRecord> = ({ page, params }) => {
  closeBottomSheet();
  if (page) navigate(page, params);
};

export const handlePendingRiskProfileAssetPageBottomSheet = () =>
  openBottomSheet('pendingRiskProfileProfileBottomSheet');

/** Ticks the box by which the user confirms that they know the risk of a fund, or unticks it. */
export const handleMFTradeRiskConsent = () =>
  setEntries({ useMFTradeRiskCheckBox: !entries().useMFTradeRiskCheckBox });
