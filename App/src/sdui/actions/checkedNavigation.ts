import type { ActionDescriptor, ActionParams } from '@/core/layout';
import { goBack, navigate } from '@/core/navigation/navigation';
import { readPath } from '@/core/records';
import { logEvent, logService } from '@/core/telemetry/log';
import { updateShowRiskoMeter, updateShowStateSelection } from '@/data/store/assets';
import {
  openBottomSheet,
  setAccountCreationFailedUsStock,
  setAccountUnderReviewUsStock,
  setCompleteBankDetailsBottomSheet,
  setCompleteKycBottomSheet,
  setOneClickKycBottomSheet,
  setRiskProfileProfileBottomSheet,
  setStartTradingUsStock,
} from '@/data/store/bottomSheet';
import { genericLocalStateUpdate } from '@/data/store/localState';
import { store } from '@/data/store/store';
import { handlePush } from './navigation';

// Each leads to a page as soon as the user may go there, and until then to the sheet that asks for what is missing.

const proceed = ({ page, params }: ActionDescriptor) => {
  if (page) navigate(page, params);
};
const isKycComplete = () => store.getState().user.userInfo.is_kyc_complete === true;

type CryptoChecks = ActionParams & {
  validateKyc?: boolean;
  validateBankDetails?: boolean;
  skipRiskometer?: boolean;
  mode?: string;
};

export function handleNavigatePostValidation(request: ActionDescriptor) {
  const { validateKyc, validateBankDetails, skipRiskometer, mode, eventDetails } = (request.params ??
    {}) as CryptoChecks;
  const { user, assets } = store.getState();
  const isBuy = mode === 'BUY';
  logEvent(eventDetails);
  if (isBuy && assets.riskoMeterData.coin_risk_status && !skipRiskometer)
    return void store.dispatch(updateShowRiskoMeter(true));
  if (validateKyc && !isKycComplete()) {
    logService({ name: validateBankDetails ? 'Add Bank KYC Modal Shown' : 'Add KYC Modal Shown' });
    return void store.dispatch(setCompleteKycBottomSheet());
  }
  if (validateBankDetails && !user.isBankAccountVerified) {
    logService({ name: validateKyc ? 'Add Bank Details Modal Shown' : 'Add Details Modal Shown' });
    return void store.dispatch(setCompleteBankDetailsBottomSheet());
  }
  const { is_verified_state_available, verified_state } = user.userInfo;
  if (isBuy && !is_verified_state_available && !verified_state)
    return void store.dispatch(updateShowStateSelection(true));
  proceed(request);
}

type FundChecks = ActionParams & {
  checkRiskProfile?: boolean;
  validateMutualFundsKyc?: boolean;
  validateMutualFundsReadyForTrade?: boolean;
};

export function handleNavigationPostValidationMutualFund(request: ActionDescriptor) {
  const { checkRiskProfile, validateMutualFundsKyc, validateMutualFundsReadyForTrade, eventDetails } =
    (request.params ?? {}) as FundChecks;
  const { riskProfileMutualFunds, MFKYCData, mfHome } = store.getState().user;
  const isMFKYCComplete = MFKYCData.mf_workflow_status === 'COMPLETED';
  const isMFKYCCompleteForRiskProfiling = isMFKYCComplete || MFKYCData.mf_workflow_status === 'IN_PROCESS';
  const isReadyForTrade = mfHome?.is_ready_for_trade === true;
  logEvent(eventDetails);
  if (validateMutualFundsKyc && checkRiskProfile && isMFKYCCompleteForRiskProfiling && riskProfileMutualFunds)
    return void store.dispatch(setRiskProfileProfileBottomSheet());
  const isKycMissing = checkRiskProfile && !isMFKYCCompleteForRiskProfiling;
  if (validateMutualFundsKyc && (isKycMissing || (validateMutualFundsReadyForTrade && !isReadyForTrade))) {
    logService({
      name: 'Add KYC Modal Shown',
      tenant: 'mutual_fund',
      allProperties: { isReadyForTrade, isMFKYCCompleteForRiskProfiling, isMFKYCComplete },
    });
    return void store.dispatch(openBottomSheet({ bottomSheetName: 'pendingKYCProfileBottomSheet' }));
  }
  proceed(request);
}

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

export function handleNavigationPostUSKycValidation(request: ActionDescriptor) {
  if (!store.getState().usStockKyc.kycData.isUsStockKYCDone) return handleOneClickKyc();
  logEvent(request.params?.eventDetails);
  proceed(request);
}

export function handleOneClickKycDirect({ params }: ActionDescriptor = {}) {
  logEvent(params?.eventDetails);
  store.dispatch(isKycComplete() ? setOneClickKycBottomSheet() : setCompleteKycBottomSheet());
}

export function oneClickBackNav() {
  store.dispatch(setOneClickKycBottomSheet());
  goBack();
}

/** What the store must hold for the page to open, and what else is to be done. */
interface Condition {
  reducerPath?: string;
  stateCheckKey?: string;
  compareValue?: unknown;
  fallBackParams?: { action?: string; params?: { stateKey?: string; value?: unknown } };
}

export function handlePushAfterValidation({ page, params, conditionParams }: ActionDescriptor) {
  const {
    reducerPath,
    stateCheckKey,
    compareValue = '',
    fallBackParams,
  } = (conditionParams ?? {}) as Condition;
  if (!reducerPath || !stateCheckKey) return;
  if (readPath(store.getState(), `${reducerPath}.${stateCheckKey}`) === compareValue)
    return handlePush({ page, params });
  const { stateKey, value } = fallBackParams?.params ?? {};
  if (fallBackParams?.action === 'stateUpdate' && stateKey)
    store.dispatch(genericLocalStateUpdate({ key: stateKey, value }));
}
