import type { AnyRecord } from '@/core/records';
import type { TelemetrySource } from '@/core/telemetry/source';
import { emptyPortfolio, type PortfolioAnswer } from './portfolioRecord';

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

/** What the user's coins earn, or could. */
export interface StakingData {
  has_user_staked_coins?: boolean;
  /** The highest rate on offer, in whole percent a year. */
  interest_up_to?: number;
}

/** Stands for the experiments until the backend has told them. There may be none. */
export const unknownExperiments: Readonly<Record<string, AnyRecord>> = {};

export const user = {
  /** The ten digits being typed at sign-in. The number of the signed-in user is `phoneNumber.phoneNumber`. */
  phoneNumber: '',
  userId: null as UserUuid | null,
  userInfo: { id: null, user_uuid: '', phone_number: '' } as UserInfo,
  userTradeCount: 0,
  stakingAgreement: false,
  stakingData: undefined as StakingData | undefined,
  notificationEnabled: true,
  isInternetConnected: true,
  /** A text that the next trade page shows as an error. */
  toasterError: '',
  /** Where a push message or link wants to lead: a route and its parameters. */
  deepLink: {} as { navigation?: string; readonly [parameter: string]: unknown },
  /** A support chat to reopen: the named one or, with `isKilledState`, the last one. Today nothing sets that flag. */
  salesforceChatDetails: {} as { isQuitState?: boolean; isKilledState?: boolean; conversationid?: string },
  config: {
    export_transaction_config: { isEnabled: true, isExcelEnabled: true, isPdfEnabled: false },
  },
  analyticsKeyData: {} as NonNullable<TelemetrySource['analyticsKeys']>,
  /** Experiment parameters by page. */
  xpData: unknownExperiments,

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
