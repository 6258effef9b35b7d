import { areaOf, fragment } from '@/core/layout';
import { MUTUAL_FUND_CONSENT_SUBMISSION, SUBMIT_MF_KYC_DATA } from '@/data/catalogue/funds';
import { aadhaar } from './aadhaar/fragment';
import { account } from './account/fragment';
import { explore } from './explore/fragment';
import { filter } from './filter/fragment';
import { fund } from './fund/fragment';
import { mandates } from './mandates/fragment';
import { nominees } from './nominees/fragment';
import { orders } from './orders/fragment';
import { sips } from './sips/fragment';

const common = fragment({
  mutations: {
    mutualFundConsentSubmission: MUTUAL_FUND_CONSENT_SUBMISSION,
    mutualFundSkipNominee: SUBMIT_MF_KYC_DATA,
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
});

export const funds = areaOf('MUTUAL_FUNDS', [
  common,
  aadhaar,
  account,
  explore,
  filter,
  fund,
  mandates,
  nominees,
  orders,
  sips,
]);
