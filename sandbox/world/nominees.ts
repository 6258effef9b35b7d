import { type Account, INVESTOR, perAccount } from './accounts';

/** Somebody who gets a share of the user's funds after their death. */
export interface SentNominee {
  name: string;
  /** In percent. */
  percentage: number;
  relationship: string;
  /** Such as 2001-12-31. */
  dob: string;
  guardian_name?: string;
  guardian_relationship?: string;
}

export const nomineesOf: (account: Account) => SentNominee[] = perAccount(({ phone }) =>
  phone === INVESTOR.phone
    ? [{ name: 'Kiran Iyer', percentage: 100, relationship: 'Father', dob: '1961-03-08' }]
    : [],
);
