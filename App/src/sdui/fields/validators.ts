import dayjs from 'dayjs';
import { readDate } from '@/core/dates';
import { textOf } from '@/core/expressions/values';

// Two sets of rules live side by side. Fields of layouts complain while the user types, so their formats take a code as
// it has to be written; the app's own forms clean the text first and are more lenient.

/** What the fields of layouts accept, by the names that layouts use. Each is tested in linear time. */
export const formats = {
  bank: /^\d{9,18}$/,
  email: /^\w+(?:[.-]\w+)*@\w+(?:[.-]\w+)*\.\w{2,3}$/,
  ifsc: /^[A-Z]{4}0[A-Za-z\d]{6}$/,
  pan_number: /^[A-Za-z]{5}\d{4}[A-Za-z]$/,
};

const isText = (value: unknown, format: RegExp) => format.test(textOf(value ?? ''));
const without = (value: unknown, characters: RegExp) => textOf(value ?? '').replace(characters, '');

export const sanitiseAccountInput = (value: unknown) => without(value, /\D/g).slice(0, 18);
export const sanitisePincode = (value: unknown) => without(value, /\D/g).slice(0, 6);
export const sanitiseIfscCodeInput = (value: unknown) => without(value, /[^A-Za-z\d]/g);

export const validateAccountNumber = (value: unknown) => isText(value, /^[A-Za-z\d]{9,18}$/);
export const validateIfscCode = (value: unknown) => isText(value, /^[A-Za-z]{4}0[A-Za-z\d]{6}$/);
export const validateAccountType = (value: unknown) => isText(value, /^(savings|current)$/i);

export const isValidString = (value: unknown): value is string =>
  typeof value === 'string' && value.trim() !== '';
/** A name in Latin letters, as foreign brokers want it. */
export const isValidName = (value: unknown) => isValidString(value) && /^[A-Za-z ]+$/.test(value);
/** An Indian postal code. */
export const isValidPincode = (value: unknown) => typeof value === 'string' && /^[1-9]\d{5}$/.test(value);

/** Whole years from a date of birth until today; not a number for what is no date. */
export function getAge(birth: string | number | Date): number {
  const born = readDate(birth);
  const today = dayjs();
  const birthdayIsAhead = today.format('MMDD') < born.format('MMDD');
  return today.year() - born.year() - (birthdayIsAhead ? 1 : 0);
}
