import { perAccount } from './accounts';

// Funds and the issuers of deposits ask users the same questions. Both know an answer by the same value.

export const OCCUPATIONS = {
  PRIVATE: 'Private company',
  PUBLIC: 'Public sector',
  SELF_EMPLOYED: 'Self-employed',
  STUDENT: 'Student',
  RETIRED: 'Retired',
  HOMEMAKER: 'Homemaker',
};
export const GENDERS = { FEMALE: 'Female', MALE: 'Male', OTHER: 'Other' };
export const MARITAL_STATUSES = { SINGLE: 'Single', MARRIED: 'Married', OTHER: 'Other' };
export const INCOMES = {
  UP_TO_1: 'Up to ₹1 lakh',
  '1_5': '₹1–5 lakh',
  '5_10': '₹5–10 lakh',
  MORE: 'More than ₹10 lakh',
};

/** What an investor tells about themselves, as the app sends it. */
export interface SentInvestor {
  occupation?: string;
  gender?: string;
  marital_status?: string;
  gross_annual_income?: string;
  mother_name?: string;
}

/** What users have told when they opened an account for funds. */
export const investorOf = perAccount((): SentInvestor => ({}));
