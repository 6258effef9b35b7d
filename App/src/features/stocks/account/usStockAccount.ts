import type { Action } from '@/core/layout';
import { goBack, navigate } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { openBottomSheet } from '@/data/store/sheets';
import { store } from '@/data/store/store';

const isKycComplete = () => store.getState().user.userInfo.is_kyc_complete === true;

const accountSheets = {
  FAIL: 'accountCreationFailedUsStock',
  NOT_STARTED: 'startTradingUsStock',
  PASS: '',
  PROCESSING: 'accountUnderReviewUsStock',
};

/** The sheet that leads on to an account for US stocks. */
export function handleOneClickKyc() {
  const sheet = isKycComplete()
    ? accountSheets[store.getState().usStockKyc.kycData.kycStatus]
    : 'completeKyc';
  if (sheet) openBottomSheet(sheet);
}

/** Leads to a page once the user has an account for US stocks. */
export const handleNavigationPostUSKycValidation: Action<AnyRecord> = ({ page, params }) => {
  if (!store.getState().usStockKyc.kycData.isUsStockKYCDone) return handleOneClickKyc();
  logEvent(params.eventDetails);
  if (page) navigate(page, params);
};

export const handleOneClickKycDirect = () => openBottomSheet(isKycComplete() ? 'oneClickKyc' : 'completeKyc');

export function oneClickBackNav() {
  openBottomSheet('oneClickKyc');
  goBack();
}
