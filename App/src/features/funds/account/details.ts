import { type AnyRecord, isRecord } from '@/core/records';

const fields = {
  marital_status: 'maritalStatus',
  mother_name: 'mothersName',
  occupation: 'OccupationInput',
  source_of_income: 'sourceWealth',
  gross_annual_income: 'income',
} as const;
/** The fields that are only for users whom no registration agency knows yet. */
const fieldsOfNew = {
  gender: 'gender',
  father_name: 'fathersName',
  pincode: 'pinCode',
  location: 'locationTextInput',
} as const;
/** The country of birth. The form does not ask for it: its value comes with the page. */
const COUNTRY = 'countryTextInput';

type Field =
  (typeof fields)[keyof typeof fields] | (typeof fieldsOfNew)[keyof typeof fieldsOfNew] | typeof COUNTRY;
/** What an investor tells about themselves, by the names of the form's fields. */
export type Details = Readonly<Partial<Record<Field, string>>>;

/**
 * The text of a name field after typing or pasting. It stays as it was if the new text has characters that no name has.
 */
export const nameAfterTyping = (typed: string, shown: string) =>
  /^(?! $)[A-Za-z/\s]*$/.test(typed) ? typed : shown;

/** Reads the state of the form, where each field holds a text or the chosen option. */
export function readDetails(state: unknown): Details {
  const entries = Object.entries(isRecord(state) ? state : {});
  const textOf = (entry: unknown): string => (isRecord(entry) ? textOf(entry.value) : String(entry ?? ''));
  return Object.fromEntries(entries.map(([field, entry]) => [field, textOf(entry)]));
}

const asked = (isNew: boolean) => ({ ...fields, ...(isNew && fieldsOfNew) });

export const hasAllDetails = (details: Details, isNew: boolean) =>
  Object.values(asked(isNew)).every((field) => details[field]?.trim());

/** The details under the names that the service uses. */
export const writeDetails = (details: Details, isNew: boolean): AnyRecord => ({
  ...Object.fromEntries(Object.entries(asked(isNew)).map(([name, field]) => [name, details[field]?.trim()])),
  country_of_birth: details[COUNTRY],
});
