import { type Account, INVESTOR, perAccount } from './accounts';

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

/** What users have told about themselves, whoever has asked. The names are those by which funds ask. */
export interface Person {
  occupation?: string;
  gender?: string;
  marital_status?: string;
  gross_annual_income?: string;
  source_of_income?: string;
  mother_name?: string;
  father_name?: string;
  spouse_name?: string;
  pincode?: string;
  location?: string;
}

export const personOf: (account: Account) => Person = perAccount(({ phone }) =>
  phone === INVESTOR.phone
    ? {
        occupation: 'SELF_EMPLOYED',
        gender: 'FEMALE',
        marital_status: 'SINGLE',
        gross_annual_income: '5_10',
        father_name: 'Kiran Iyer',
      }
    : {},
);
