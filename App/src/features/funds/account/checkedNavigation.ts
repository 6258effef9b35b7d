import type { Action } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import type { AnyRecord } from '@/core/records';
import { logService } from '@/core/telemetry/log';
import { openBottomSheet } from '@/data/store/sheets';
import { store } from '@/data/store/store';
import { mayInvest, onceInvestorIsKnown } from './investor';

interface FundChecks {
  checkRiskProfile?: boolean;
  validateMutualFundsKyc?: boolean;
  validateMutualFundsReadyForTrade?: boolean;
}

function lead(page: string | undefined, params: FundChecks & AnyRecord) {
  const { checkRiskProfile, validateMutualFundsKyc, validateMutualFundsReadyForTrade } = params;
  const { riskProfileMutualFunds, MFKYCData } = store.getState().user;
  const isMFKYCComplete = MFKYCData.mf_workflow_status === 'COMPLETED';
  const isMFKYCCompleteForRiskProfiling = isMFKYCComplete || MFKYCData.mf_workflow_status === 'IN_PROCESS';
  const isReadyForTrade = mayInvest() === true;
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
}

/**
 * Opens a page, or a sheet in its place: the one for what the user still lacks to invest, or the one with their risk
 * profile. `params` name the checks that decide this.
 */
export const handleNavigationPostValidationMutualFund: Action<FundChecks & AnyRecord> = ({ page, params }) =>
  params.validateMutualFundsKyc ? onceInvestorIsKnown(() => lead(page, params)) : lead(page, params);
