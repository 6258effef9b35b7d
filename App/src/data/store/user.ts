import type { AnyRecord } from '@/core/records';
import type { TelemetrySource } from '@/core/telemetry/source';
import {
  emptyPortfolio,
  type PortfolioAnswer,
  updateMutualFundPortfolioState,
  updatePortfolioState,
} from './portfolioRecord';
import { slice } from './slice';

/** Names the user to the backend. The cloud's documents know the user by `authReducer.authState.userId`. */
export type UserUuid = string & { readonly _names?: 'user' };

/** The profile as the server gives it; more fields than these come with it. */
export interface UserInfo {
  id: number | null;
  user_uuid: UserUuid;
  phone_number: string;
  full_name?: string;
  email?: string;
  is_kyc_complete?: boolean;
  is_kyc_expired?: boolean;
  is_rekyc_enabled?: boolean;
  is_lm_pan_mismatch?: boolean;
  is_verified_email?: boolean;
  additional_data?: { activeKycFlow?: string; readonly [field: string]: unknown };
  readonly [field: string]: unknown;
}

export interface BankAccount {
  accountNumber?: string;
  ifscCode?: string;
  accountType?: string;
  bankName?: string;
  userBankAccountUUID?: string;
  bankVerificationStatus?: string;
  bankAdditionalData?: unknown;
}

const initialState = {
  /** The ten digits being typed at sign-in. The number of the signed-in user is `phoneNumber.phoneNumber`. */
  phoneNumber: '',
  userId: null as UserUuid | null,
  userInfo: { id: null, user_uuid: '', phone_number: '' } as UserInfo,
  userTradeCount: 0,
  stakingAgreement: false,
  notificationEnabled: true,
  isInternetConnected: true,
  /** A text that the next trade page shows as an error. */
  toasterError: '',
  /** Where a push message or link wants to lead: a route and its parameters. */
  deepLink: {} as { navigation?: string; readonly [parameter: string]: unknown },
  /** A support chat to reopen. */
  salesforceChatDetails: {} as { isQuitState?: boolean; isKilledState?: boolean; conversationid?: string },
  config: {
    export_transaction_config: { isEnabled: true, isExcelEnabled: true, isPdfEnabled: false },
  },
  analyticsKeyData: {} as NonNullable<TelemetrySource['analyticsKeys']>,
  /** Experiment parameters by page. */
  xpData: {} as Readonly<Record<string, AnyRecord>>,

  bankAccount: {} as BankAccount,
  isBankAccountVerified: false,
  /** As last submitted for verification. */
  unverifiedBankAccount: {} as BankAccount,

  usPortfolioData: emptyPortfolio,
  iePortfolioData: emptyPortfolio,
  fixedDepositPortfolioData: emptyPortfolio as PortfolioAnswer,
  mutualFundPortfolioData: emptyPortfolio,
  /** What the pills of the portfolio analysis show. */
  portfolioAnalysis: undefined as AnyRecord | undefined,
  iePasswordStatus: {} as AnyRecord,

  mfHome: undefined as AnyRecord | undefined,
  MFBankDetails: {} as { account_number?: string; ifsc_code?: string; account_type?: string },
  MFKYCData: {} as AnyRecord,
  bankMandateList: [] as readonly AnyRecord[],
  riskProfileMutualFunds: '',
  riskProfileMutualFundsBadgeLabel: undefined as string | undefined,
  riskProfileMutualFundsBadgeVariant: undefined as string | undefined,
  mfUserProperties: {} as AnyRecord,
  /** Payments for funds go through the registrar. */
  mfPaymentRTARoute: false,
  mfEncryptedUUID: '',
};

const { reducer, on, set, merge } = slice('user', initialState);

export { reducer as user };

export const setUserPhoneNumber = set('setUserPhoneNumber', 'phoneNumber');
export const setUserIDtoState = set('setUserIDtoState', 'userId');
export const setUserInfo = merge('setUserInfo', 'userInfo');
export const setUserTradeCount = set('setUserTradeCount', 'userTradeCount');
export const setStakingAgreementFlag = set('setStakingAgreementFlag', 'stakingAgreement');
export const setUserNotificationStatus = set('setUserNotificationStatus', 'notificationEnabled');
export const setInternetStatus = set('setInternetStatus', 'isInternetConnected');
export const setHeaderToaster = set('setHeaderToaster', 'toasterError');
export const setDeepLink = set('setDeepLink', 'deepLink');
export const setSalesforceChatDetails = set('setSalesforceChatDetails', 'salesforceChatDetails');
export const setAnalyticsKeyData = set('setAnalyticsKeyData', 'analyticsKeyData');
export const setXPData = set('setXPData', 'xpData');

export const setUserBankDetails = on(
  'setUserBankDetails',
  (state, answer: { bankAccount: BankAccount; isBankAccountVerified?: boolean }) => ({
    bankAccount: answer.bankAccount,
    isBankAccountVerified: answer.isBankAccountVerified ?? state.isBankAccountVerified,
  }),
);
export const setUnverifiedBankAccount = set('setUnverifiedBankAccount', 'unverifiedBankAccount');

export const setUSPortfolioData = on('setUSPortfolioData', (_, answer?: PortfolioAnswer | null) => ({
  usPortfolioData: updatePortfolioState(answer),
}));
export const setIEPortfolioData = set('setIEPortfolioData', 'iePortfolioData');
export const setFixedDepositPortfolioData = set('setFixedDepositPortfolioData', 'fixedDepositPortfolioData');
export const setMutualFundPortfolioData = on(
  'setMutualFundPortfolioData',
  (_, answer?: PortfolioAnswer | null) => ({
    mutualFundPortfolioData: updateMutualFundPortfolioState(answer),
  }),
);
/** Takes the totals bare or under the name that they have in a whole portfolio. */
export const setMutualFundPortfolioSummary = on(
  'setMutualFundPortfolioSummary',
  ({ mutualFundPortfolioData: held }, answer?: AnyRecord & { portfolio_summary?: AnyRecord }) => ({
    mutualFundPortfolioData: {
      ...held,
      portfolio_summary: { ...held.portfolio_summary, ...answer, ...answer?.portfolio_summary },
    },
  }),
);
export const setPortfolioPillData = merge('setPortfolioPillData', 'portfolioAnalysis');
export const setIePasswordStatus = set('setIePasswordStatus', 'iePasswordStatus');

export const setMutualFundData = merge('setMutualFundData', 'mfHome');
export const setMFBankDetails = set('setMFBankDetails', 'MFBankDetails');
export const setMFKYCData = set('setMFKYCData', 'MFKYCData');
export const setBankMandateList = set('setBankMandateList', 'bankMandateList');
export const setRiskProfileMutualFunds = on(
  'setRiskProfileMutualFunds',
  (_, answer: { riskProfile: string; badgeLabel?: string; badgeVariant?: string }) => ({
    riskProfileMutualFunds: answer.riskProfile,
    riskProfileMutualFundsBadgeLabel: answer.badgeLabel,
    riskProfileMutualFundsBadgeVariant: answer.badgeVariant,
  }),
);
export const setMFUserProperties = merge('setMFUserProperties', 'mfUserProperties');
export const setMFPaymentRTARoute = set('setMFPaymentRTARoute', 'mfPaymentRTARoute');
export const setMFEncryptedUUID = set('setMFEncryptedUUID', 'mfEncryptedUUID');
