import dayjs, { type Dayjs } from 'dayjs';

export interface Instalments {
  /** The first one is paid at once, whatever the day of the later ones. */
  isPaidNow: boolean;
  /** Such as 5/6/2024. */
  first: string;
  next: string;
}

/** The day of the payment in a month: the last one if the month is too short. */
const dayIn = (month: Dayjs, day: number) => Math.min(day, month.daysInMonth());
const on = (day: number, month: Dayjs) => `${dayIn(month, day)}/${month.format('M/YYYY')}`;

/**
 * The first two instalments of a plan that is paid on `day` of each month. `range` lists successive days: if the first
 * instalment would be due on one of them, it is paid now.
 */
export function instalmentsOn(day: number, range: readonly string[], today = dayjs()): Instalments {
  const dates = range.map((date) => dayjs(date));
  const [begin = today] = dates;
  const end = dates.at(-1) ?? today;
  const soon = dates.find((date) => date.date() === dayIn(date, day));
  if (soon) {
    const first = on(begin.date(), begin) + (begin.isSame(today, 'day') ? ' - Today' : '');
    return { isPaidNow: true, first, next: on(day, soon.startOf('month').add(1, 'month')) };
  }
  const month = end.startOf('month').add(end.date() > day ? 1 : 0, 'month');
  return { isPaidNow: false, first: on(day, month), next: on(day, month.add(1, 'month')) };
}
