/*
 * Decides, from the checks in a request's params and the user's state in the store, whether to
 * open the requested page or a bottom sheet. The event is logged first, whatever the outcome. Each
 * sheet branch returns at once, so at most one thing opens, and a request without checks goes
 * straight to its page.
 */
import type { ActionDescriptor, ActionParams } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { logEvent, logService } from '@/core/telemetry/log';
import { openBottomSheet, setRiskProfileProfileBottomSheet } from '@/data/store/bottomSheet';
import { store } from '@/data/store/store';

type FundChecks = ActionParams & {
  checkRiskProfile?: boolean;
  validateMutualFundsKyc?: boolean;
  validateMutualFundsReadyForTrade?: boolean;
};

/** Leads to a page as soon as the user may invest there, and until then to the sheet that asks for what is missing. */
export function handleNavigationPostValidationMutualFund(request: ActionDescriptor) {
  const { checkRiskProfile, validateMutualFundsKyc, validateMutualFundsReadyForTrade, eventDetails } =
    (request.params ?? {}) as FundChecks;
  const { riskProfileMutualFunds, MFKYCData, mfHome } = store.getState().user;
  const isMFKYCComplete = MFKYCData.mf_workflow_status === 'COMPLETED';
  // Risk profiling accepts KYC that is still in process, whereas `isMFKYCComplete` is only logged
  // on its own.
  const isMFKYCCompleteForRiskProfiling = isMFKYCComplete || MFKYCData.mf_workflow_status === 'IN_PROCESS';
  const isReadyForTrade = mfHome?.is_ready_for_trade === true;
  logEvent(eventDetails);
  // This comes before the KYC branch, so a user with a stored risk profile sees its sheet even
  // when not yet ready for trade.
  if (validateMutualFundsKyc && checkRiskProfile && isMFKYCCompleteForRiskProfiling && riskProfileMutualFunds)
    return void store.dispatch(setRiskProfileProfileBottomSheet());
  // Stays falsy unless the request asks for the risk profile; KYC status alone never blocks a
  // request that only checks readiness.
  const isKycMissing = checkRiskProfile && !isMFKYCCompleteForRiskProfiling;
  if (validateMutualFundsKyc && (isKycMissing || (validateMutualFundsReadyForTrade && !isReadyForTrade))) {
    logService({
      name: 'Add KYC Modal Shown',
      tenant: 'mutual_fund',
      allProperties: { isReadyForTrade, isMFKYCCompleteForRiskProfiling, isMFKYCComplete },
    });
    return void store.dispatch(openBottomSheet({ bottomSheetName: 'pendingKYCProfileBottomSheet' }));
  }
  if (request.page) navigate(request.page, request.params);
}
