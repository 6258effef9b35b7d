import type { Action } from '@/core/layout';
import { goBack, navigate } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { logEvent } from '@/core/telemetry/log';
import { openBottomSheet } from '@/data/store/sheets';
import { store } from '@/data/store/store';
import { loadUsStockAccount } from '@/features/shared/user/usStockAccount';
import { thisScreen } from '@/sdui/kit/thisScreen';

const isKycComplete = () => store.getState().user.userInfo.is_kyc_complete === true;
const hasAccount = () => store.getState().usStockKyc.kycData.isUsStockKYCDone;

const accountSheets = {
  FAIL: 'accountCreationFailedUsStock',
  NOT_STARTED: 'startTradingUsStock',
  PASS: '',
  PROCESSING: 'accountUnderReviewUsStock',
};

/** Opens the sheet with the user's next step to an account for US stocks. */
export function handleOneClickKyc() {
  const sheet = isKycComplete()
    ? accountSheets[store.getState().usStockKyc.kycData.kycStatus]
    : 'completeKyc';
  if (sheet) openBottomSheet(sheet);
}

/** Opens a page if the user has an account for US stocks, else the sheet with the next step to one. */
export const handleNavigationPostUSKycValidation: Action<AnyRecord> = async ({ page, params }) => {
  const screen = thisScreen();
  // the account may have been opened since the last look, or nobody has looked yet
  if (!hasAccount() && isKycComplete()) await attempt(loadUsStockAccount);
  if (!screen.isInFront()) return;
  if (!hasAccount()) return handleOneClickKyc();
  logEvent(params.eventDetails);
  if (page) navigate(page, params);
};

export const handleOneClickKycDirect = () => openBottomSheet(isKycComplete() ? 'oneClickKyc' : 'completeKyc');

export function oneClickBackNav() {
  openBottomSheet('oneClickKyc');
  goBack();
}
