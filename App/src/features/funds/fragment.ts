import { fragment } from '@/core/layout';
import {
  MUTUAL_FUND_CONSENT_SUBMISSION,
  RISK_PROFILE,
  SAVE_USER_CONSENT_RISK_PROFILE,
  SUBMIT_MF_KYC_DATA,
} from '@/data/catalogue/funds';
import { handleNavigationPostValidationMutualFund } from './checkedNavigation';
import { updateExitLoadBottomSheet } from './exitLoad';
import { FundSheet } from './FundSheet';
import { useFunds } from './useFunds';

export const funds = fragment({
  actions: {
    handleNavigationPostValidationMutualFund,
    updateExitLoadBottomSheet: { run: updateExitLoadBottomSheet, logs: false },
  },
  sheets: {
    mutualFundBottomSheet: () => FundSheet,
  },
  mutations: {
    mutualFundConsentSubmission: MUTUAL_FUND_CONSENT_SUBMISSION,
    mutualFundSkipNominee: SUBMIT_MF_KYC_DATA,
    saveRiskProfile: RISK_PROFILE,
    saveUserConsentRiskProfile: SAVE_USER_CONSENT_RISK_PROFILE,
  },
  pages: {
    MF_CURATIONS_FOR_YOU: { tenant: 'MUTUAL_FUNDS' },
    MF_TRADE_DECLARATION: { tenant: 'MUTUAL_FUNDS' },
    MUTUAL_FUNDS_AUTOPAY_SCHEDULE_SCREEN: { tenant: 'MUTUAL_FUNDS' },
    RISK_PROFILE: { tenant: 'MUTUAL_FUNDS' },
  },
  queryTenants: {
    fetchMutualFundsAssetData: 'MUTUAL_FUNDS',
    getMututalFundTransactionProfileHistory: 'MUTUAL_FUNDS',
  },
  live: { useFunds },
});
