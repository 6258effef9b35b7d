import type { Action } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { openBottomSheet } from '@/data/store/sheets';
import { store } from '@/data/store/store';
import { asksForState, tellsRisk } from '@/features/shared/orders/buyGate';
import { onceUserIsKnown } from '@/features/shared/user/userData';

interface CryptoChecks {
  validateKyc?: boolean;
  validateBankDetails?: boolean;
  skipRiskometer?: boolean;
  mode?: string;
}

function lead(page: string | undefined, params: CryptoChecks & AnyRecord) {
  const { validateKyc, validateBankDetails, mode } = params;
  const { user } = store.getState();
  if (validateKyc && user.userInfo.is_kyc_complete !== true) {
    logService({ name: validateBankDetails ? 'Add Bank KYC Modal Shown' : 'Add KYC Modal Shown' });
    return openBottomSheet('completeKyc');
  }
  if (validateBankDetails && !user.isBankAccountVerified) {
    logService({ name: validateKyc ? 'Add Bank Details Modal Shown' : 'Add Details Modal Shown' });
    return openBottomSheet('completeBankDetails');
  }
  if (mode === 'BUY' && asksForState()) return;
  if (page) navigate(page, params);
}

/** Leads to a page as soon as the user may trade there, and until then to the sheet that asks for what is missing. */
export const handleNavigatePostValidation: Action<CryptoChecks & AnyRecord> = ({ page, params }) => {
  const { validateKyc, validateBankDetails, skipRiskometer, mode } = params;
  const isBuy = mode === 'BUY';
  if (isBuy && !skipRiskometer && tellsRisk()) return undefined;
  const goOn = () => lead(page, params);
  return validateKyc || validateBankDetails || isBuy ? onceUserIsKnown(goOn) : goOn();
};
