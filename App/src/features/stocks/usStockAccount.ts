import type { ActionDescriptor } from '@/core/layout';
import { goBack, navigate } from '@/core/navigation/navigation';
import { logEvent } from '@/core/telemetry/log';
import {
  setAccountCreationFailedUsStock,
  setAccountUnderReviewUsStock,
  setCompleteKycBottomSheet,
  setOneClickKycBottomSheet,
  setStartTradingUsStock,
} from '@/data/store/bottomSheet';
import { store } from '@/data/store/store';

const isKycComplete = () => store.getState().user.userInfo.is_kyc_complete === true;

const accountSheets = {
  FAIL: setAccountCreationFailedUsStock,
  NOT_STARTED: setStartTradingUsStock,
  PASS: undefined,
  PROCESSING: setAccountUnderReviewUsStock,
};

/** The sheet that leads on to an account for US stocks. */
export function handleOneClickKyc() {
  const openSheet = isKycComplete()
    ? accountSheets[store.getState().usStockKyc.kycData.kycStatus]
    : setCompleteKycBottomSheet;
  if (openSheet) store.dispatch(openSheet());
}

/** Leads to a page once the user has an account for US stocks. */
export function handleNavigationPostUSKycValidation(request: ActionDescriptor) {
  if (!store.getState().usStockKyc.kycData.isUsStockKYCDone) return handleOneClickKyc();
  logEvent(request.params?.eventDetails);
  if (request.page) navigate(request.page, request.params);
}

export function handleOneClickKycDirect({ params }: ActionDescriptor = {}) {
  logEvent(params?.eventDetails);
  store.dispatch(isKycComplete() ? setOneClickKycBottomSheet() : setCompleteKycBottomSheet());
}

export function oneClickBackNav() {
  store.dispatch(setOneClickKycBottomSheet());
  goBack();
}
