import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

/**
 * The formats in which dates may come. Without this list, phones could not read some of them, and browsers would take
 * the day of others for the month.
 */
const SPELLINGS = ['DD/MM/YYYY', 'DD-MM-YYYY', 'D MMM YYYY', 'D MMMM YYYY', 'MMM D, YYYY', 'MMMM D, YYYY'];

/**
 * Reads a date that is written in one of these formats, or as "2024-01-05". The result of any other text is not valid.
 */
export const readDate = (value: string | number | Date): Dayjs =>
  typeof value === 'string' && !/^\d{4}-/.test(value) ? dayjs(value, SPELLINGS, true) : dayjs(value);

/** A day of the month in words: 2nd, 11th, 23rd. */
export function ordinal(day: number): string {
  const suffix = day >= 4 && day <= 20 ? undefined : { 1: 'st', 2: 'nd', 3: 'rd' }[day % 10];
  return day + (suffix ?? 'th');
}
