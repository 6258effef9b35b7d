import { isSameWord } from '@/core/records';

/** The options of a question in their order, each with the broker's code for it. */
export type Choices = Readonly<Record<string, string>>;

/** The broker's code for a choice. */
export const codeOf = (choices: Choices, label: string | undefined): string | undefined =>
  Object.entries(choices).find(([each]) => isSameWord(each, label))?.[1];

/** The choice behind a code of the broker. */
export const labelOf = (choices: Choices, value: unknown): string | undefined =>
  Object.entries(choices).find(([, each]) => isSameWord(each, value))?.[0];

/** Ranges of income and wealth. For each one the broker keeps a single amount, in dollars. */
export const bands: Choices = {
  '< 1 Lakh': '1250',
  '1-10 Lakhs': '7500',
  '10-25 Lakhs': '25000',
  '25-50 Lakhs': '50000',
  '50-1 Crore': '100000',
  '> 1 Crore': '150000',
};

export const experiences: Choices = {
  '< 1 year': 'NONE',
  '1-5 years': 'YRS_1_2',
  '5-10 years': 'YRS_5_10',
  '> 10 years': 'YRS_10_',
};

export const risks: Choices = { Low: 'LOW', Medium: 'MODERATE', High: 'HIGH' };

export const objectives: Choices = {
  'Long-term buy & hold Investing': 'LONG_TERM',
  'Trading infrequently when I see an opportunity': 'INFREQUENT',
  'Frequent trader, depending on the market': 'FREQUENT',
  'Active trader, daily trader': 'ACTIVE_DAILY',
  'New to investing': 'NEW',
};

export const employments: Choices = {
  'Private Sector': 'EMPLOYED',
  'Public/Govt. Sector': 'EMPLOYED',
  'Business Owner': 'SELF_EMPLOYED',
  'Self Employed': 'SELF_EMPLOYED',
  Housewife: 'UNEMPLOYED',
  'Bullion/Gold/Jewellery/Forex': 'SELF_EMPLOYED',
  Retired: 'RETIRED',
  'Not Employed': 'UNEMPLOYED',
  Student: 'STUDENT',
};

/** Whether the user works: only then the form asks for the employer and the position. */
export const isEmployed = (employment: string | undefined): boolean =>
  ['EMPLOYED', 'SELF_EMPLOYED'].includes(codeOf(employments, employment) ?? '');
