import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { readDate } from './dates';
import { parseAmount } from './money/parse';

dayjs.extend(utc);

const OFFSET = 330;
/** Seconds since 1970 stay below this until the year 5138, and milliseconds have been above it since 1973. */
const SECONDS = 1e11;

/**
 * Milliseconds since 1970. Services write a moment as a date, or count seconds or milliseconds. A date without a time is
 * a day in India.
 */
export function momentOf(value: unknown): number | undefined {
  const number = parseAmount(value);
  if (number !== undefined) return number < SECONDS ? number * 1000 : number;
  const date = typeof value === 'string' ? readDate(value) : undefined;
  if (!date?.isValid()) return undefined;
  const hasTime = String(value).includes(':');
  return (hasTime ? date : date.utcOffset(OFFSET, true)).valueOf();
}

/** A moment in Indian time, wherever the phone is; an empty text for a value that is no moment. */
export function indianTime(value: unknown, pattern = 'DD MMM YY, hh:mm A'): string {
  const moment = momentOf(value);
  return moment === undefined ? '' : dayjs(moment).utcOffset(OFFSET).format(pattern);
}
