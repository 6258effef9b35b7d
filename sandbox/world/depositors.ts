import { type Account, INVESTOR, perAccount } from './accounts';

/** As the app sends and gets it. */
export interface SentDepositNominee {
  first_name?: string;
  last_name?: string;
  /** Such as 31/12/2001. */
  dob?: string;
  nominee_relationship?: string;
  address?: { address_details?: string; pin_code?: string };
}

/** The account that the issuers have checked. */
interface DepositBank {
  account_no: string;
  ifsc_code: string;
  account_type: string;
  bank_name: string;
}

/** What the issuers of deposits know of a user. */
interface Depositor {
  /** What they have told about themselves. */
  details?: Readonly<Record<string, unknown>>;
  bank?: DepositBank;
  nominee?: SentDepositNominee;
}

export const depositorOf: (account: Account) => Depositor = perAccount(({ phone }) =>
  phone === INVESTOR.phone
    ? {
        details: {
          occupation_employee_type: 'SELF_EMPLOYED',
          gender: 'FEMALE',
          marital_status: 'SINGLE',
          annual_income: '5_10',
          applicant_relationship: 'FATHER',
          applicant_relationship_f_name: 'Kiran',
          applicant_relationship_l_name: 'Iyer',
        },
        bank: {
          account_no: '50100012345678',
          ifsc_code: 'HDFC0001234',
          account_type: 'SAVINGS',
          bank_name: 'HDFC Bank',
        },
        nominee: {
          first_name: 'Kiran',
          last_name: 'Iyer',
          dob: '08/03/1961',
          nominee_relationship: 'Father',
          address: { address_details: '12 Lake Road, Mysuru', pin_code: '570001' },
        },
      }
    : {},
);
