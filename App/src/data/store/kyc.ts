import type { AnyRecord } from '@/core/records';
import type { BankAccount } from './user';

/** How far the crypto KYC is: "NOT_STARTED" until the server reports another status. */
const kycProgressStatus = {
  express_kyc_status: 'NOT_STARTED',
  pan_kyc_status: 'NOT_STARTED',
  identity_kyc_status: 'NOT_STARTED',
  basic_kyc_status: 'NOT_STARTED',
  email: '',
};
export type KycProgress = typeof kycProgressStatus;

export const kyc = {
  kycProgressStatus,
  /** A document's capture has ended, whatever came of it. */
  kycStepDone: false,
  /** The app does not read this, nor `bankDetails` below: pages of the backend may. */
  KYCrefreshFlag: false,
  /** Kept between two openings of the one-click sheet for US stocks. */
  oneClickKycDetails: {} as AnyRecord,
  bankDetails: { bankAccount: {} as BankAccount, isBankAccountVerified: false },
};
