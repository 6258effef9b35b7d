import type { ActionDescriptor, ActionParams } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { logEvent, logService } from '@/core/telemetry/log';
import { updateShowRiskoMeter, updateShowStateSelection } from '@/data/store/assets';
import { setCompleteBankDetailsBottomSheet, setCompleteKycBottomSheet } from '@/data/store/bottomSheet';
import { store } from '@/data/store/store';

type CryptoChecks = ActionParams & {
  validateKyc?: boolean;
  validateBankDetails?: boolean;
  skipRiskometer?: boolean;
  mode?: string;
};

/** Leads to a page as soon as the user may trade there, and until then to the sheet that asks for what is missing. */
export function handleNavigatePostValidation(request: ActionDescriptor) {
  const { validateKyc, validateBankDetails, skipRiskometer, mode, eventDetails } = (request.params ??
    {}) as CryptoChecks;
  const { user, assets } = store.getState();
  const isBuy = mode === 'BUY';
  logEvent(eventDetails);
  if (isBuy && assets.riskoMeterData.coin_risk_status && !skipRiskometer)
    return void store.dispatch(updateShowRiskoMeter(true));
  if (validateKyc && user.userInfo.is_kyc_complete !== true) {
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
  if (request.page) navigate(request.page, request.params);
}
