import type { Action } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { openBottomSheet } from '@/data/store/sheets';
import { store } from '@/data/store/store';

interface FundChecks {
  checkRiskProfile?: boolean;
  validateMutualFundsKyc?: boolean;
  validateMutualFundsReadyForTrade?: boolean;
}

/** Leads to a page as soon as the user may invest there, and until then to the sheet that asks for what is missing. */
export const handleNavigationPostValidationMutualFund: Action<FundChecks & AnyRecord> = ({
  page,
  params,
}) => {
  const { checkRiskProfile, validateMutualFundsKyc, validateMutualFundsReadyForTrade } = params;
  const { riskProfileMutualFunds, MFKYCData, mfHome } = store.getState().user;
  const isMFKYCComplete = MFKYCData.mf_workflow_status === 'COMPLETED';
  const isMFKYCCompleteForRiskProfiling = isMFKYCComplete || MFKYCData.mf_workflow_status === 'IN_PROCESS';
  const isReadyForTrade = mfHome?.is_ready_for_trade === true;
  if (validateMutualFundsKyc && checkRiskProfile && isMFKYCCompleteForRiskProfiling && riskProfileMutualFunds)
    return openBottomSheet('riskProfileProfileBottomSheet');
  const isKycMissing = checkRiskProfile && !isMFKYCCompleteForRiskProfiling;
  if (validateMutualFundsKyc && (isKycMissing || (validateMutualFundsReadyForTrade && !isReadyForTrade))) {
    logService({
      name: 'Add KYC Modal Shown',
      tenant: 'mutual_fund',
      allProperties: { isReadyForTrade, isMFKYCCompleteForRiskProfiling, isMFKYCComplete },
    });
    return openBottomSheet('pendingKYCProfileBottomSheet');
  }
  if (page) navigate(page, params);
};
