import type { AnyRecord } from '@/core/records';

/** A declaration to the issuer of the deposit; empty until the user accepts it. */
export type Consent = { value: true /** Milliseconds. */; timestamp: number } | Record<string, never>;

/** A fixed deposit in the making: each step of the booking adds its fields. */
export interface DepositOrder {
  applicant_uuid: string;
  client_id: number;
  plan_id: number;
  order_details: {
    interest_payout_freq: string;
    fd_amount: number;
    tenor_month: number | null;
    /** Percent a year. */
    interest: number;
  };
  account_details: { account_no?: string; ifsc_code?: string; bank_name?: string; account_type?: string };
  /** Empty when the user names nobody. */
  nominee_details: {
    first_name?: string;
    last_name?: string;
    /** ISO date. */
    dob?: string;
    nominee_relationship?: string;
    address?: { address_details: string; pin_code: number };
    guardian_details?: AnyRecord;
  };
  skipped_nominee: boolean;
  additionalDetailsStep: number;
  bfl_disclaimer_1: Consent;
  bfl_disclaimer_2: Consent;
  bfl_tnc: Consent;
  indian_resident: Consent;
  not_bajaj_employee: Consent;
  not_politically_exposed: Consent;
  fatca_verified: Consent;
}

export const emptyDepositOrder: DepositOrder = {
  applicant_uuid: '',
  client_id: 0,
  plan_id: 0,
  order_details: { interest_payout_freq: 'Cumulative', fd_amount: 0, tenor_month: null, interest: 0 },
  account_details: { account_no: '', ifsc_code: '', bank_name: '', account_type: '' },
  nominee_details: {
    first_name: '',
    last_name: '',
    dob: '',
    nominee_relationship: '',
    address: { address_details: '', pin_code: 0 },
    guardian_details: {},
  },
  skipped_nominee: true,
  additionalDetailsStep: 1,
  bfl_disclaimer_1: {},
  bfl_disclaimer_2: {},
  bfl_tnc: {},
  indian_resident: {},
  not_bajaj_employee: {},
  not_politically_exposed: {},
  fatca_verified: {},
};
