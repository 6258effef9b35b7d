import dayjs, { type Dayjs } from 'dayjs';
import { readDate } from '@/core/dates';
import { own } from '@/core/records';
import type { DatePickerFormat, DatePickerMode } from '@/design-system/theme/vocabulary';

export type GivenDate = string | number | Date;
export interface Bounds {
  min: Dayjs;
  max: Dayjs;
}
/** A part of a date that has a wheel of its own. */
export type Part = 'date' | 'month' | 'year' | 'hour' | 'minute';

const columns: Record<DatePickerFormat, readonly Part[]> = {
  dmy: ['date', 'month', 'year'],
  my: ['month', 'year'],
  yy: ['year'],
  y: ['year'],
};
export const partsOf = (mode: DatePickerMode, format: DatePickerFormat): readonly Part[] => [
  ...(mode === 'time' ? [] : (own(columns, format) ?? columns.dmy)),
  ...(mode === 'date' ? [] : (['hour', 'minute'] as const)),
];

/** The first and the last date that the user can choose. A missing or invalid limit is replaced by a date far away. */
export function boundsOf(min?: GivenDate, max?: GivenDate): Bounds {
  const limit = (given: GivenDate | undefined, far: string) => {
    const date = given ? readDate(given) : undefined;
    return date?.isValid() ? date : dayjs(far);
  };
  return { min: limit(min, '1900-01-01'), max: limit(max, '2100-12-31').endOf('day') };
}

/** The date, or the limit that it lies beyond. */
export const within = (date: Dayjs, { min, max }: Bounds): Dayjs =>
  date.isBefore(min) ? min : date.isAfter(max) ? max : date;

/** The date with one part changed: 31 January turned to February is its last day. */
export const turned = (date: Dayjs, part: Part, value: number): Dayjs =>
  date.set(part, part === 'date' ? Math.min(value, date.daysInMonth()) : value);

/** Whether changing this part can lead to a date within the limits. */
export function isOffered(date: Dayjs, part: Part, value: number, { min, max }: Bounds): boolean {
  const next = turned(date, part, value);
  return next.get(part) === value && !next.endOf(part).isBefore(min) && !next.startOf(part).isAfter(max);
}

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);

/** Value and text of each entry of a wheel. */
export function entriesOf(part: Part, { min, max }: Bounds, isNarrow: boolean) {
  const named = (values: number[], text: (value: number) => string) => ({ values, texts: values.map(text) });
  switch (part) {
    case 'date':
      return named(range(1, 31), String);
    case 'month':
      return named(range(0, 11), (month) => dayjs(new Date(2000, month)).format(isNarrow ? 'MMM' : 'MMMM'));
    case 'year':
      return named(range(min.year(), max.year()), String);
    case 'hour':
      return named(range(0, 23), (hour) => dayjs(new Date(2000, 0, 1, hour)).format('h A'));
    case 'minute':
      return named(range(0, 59), (minute) => String(minute).padStart(2, '0'));
  }
}
