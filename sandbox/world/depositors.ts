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
  /** Whether they have made the declarations that every depositor has to make. */
  hasDeclared?: boolean;
  /** Which relative they have named last. */
  relation?: string;
  bank?: DepositBank;
  nominee?: SentDepositNominee;
}

export const depositorOf: (account: Account) => Depositor = perAccount(({ phone }) =>
  phone === INVESTOR.phone
    ? {
        hasDeclared: true,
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
