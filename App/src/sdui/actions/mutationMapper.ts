import type { DocumentNode } from 'graphql';
import { INIT_FD_ORDER } from '@/data/catalogue/deposits';
import {
  MUTUAL_FUND_CONSENT_SUBMISSION,
  RISK_PROFILE,
  SAVE_USER_CONSENT_RISK_PROFILE,
  SUBMIT_MF_KYC_DATA,
} from '@/data/catalogue/funds';
import { DEPOSIT_MUTATION } from '@/data/catalogue/payments';

/** What a layout may send through the action "callMutation", by the names that layouts use. */
export const mutationMapper: Readonly<Record<string, DocumentNode>> = {
  DepositApiCall: DEPOSIT_MUTATION,
  initFDOrder: INIT_FD_ORDER,
  mutualFundConsentSubmission: MUTUAL_FUND_CONSENT_SUBMISSION,
  mutualFundSkipNominee: SUBMIT_MF_KYC_DATA,
  saveRiskProfile: RISK_PROFILE,
  saveUserConsentRiskProfile: SAVE_USER_CONSENT_RISK_PROFILE,
};
