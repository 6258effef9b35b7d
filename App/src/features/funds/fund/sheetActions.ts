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
  /** Go with the query for its content. */
  queryParams?: AnyRecord;
  /** Which other sheet changes. */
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

/** From the sheet that has told the user what is missing to the page that they wanted. */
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

/** The user knows how much the fund may lose, or takes that back. */
export const handleMFTradeRiskConsent = () =>
  setEntries({ useMFTradeRiskCheckBox: !entries().useMFTradeRiskCheckBox });
