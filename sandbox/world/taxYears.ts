import { dateOf } from './clock';

/** A tax year or one of its quarters. */
export interface Period {
  /** "2026-27": tax years begin in April. */
  year: string;
  value: string;
  label: string;
  from: number;
  /** The first moment after it. */
  to: number;
}

const OFFSET = 330 * 60_000;
/** The date in India: "2026-03-31". */
export const indianDay = (moment: number): string => new Date(moment + OFFSET).toISOString().slice(0, 10);
/** Midnight in India, at the beginning of a month. */
const startOf = (year: number, month: number) => Date.UTC(year, month) - OFFSET;

export const taxYear = (first: number) => ({
  year: `${first}-${String(first + 1).slice(-2)}`,
  from: startOf(first, 3),
  to: startOf(first + 1, 3),
});

/** The years in which the newest tax years began, the oldest first. */
export function firstYears(now = Date.now()): readonly number[] {
  const [year, month] = indianDay(now).split('-').map(Number) as [number, number];
  const latest = month >= 4 ? year : year - 1;
  return [latest - 2, latest - 1, latest];
}

const LABELS = ['April to June', 'July to September', 'October to December', 'January to March'];

const quartersOf = (first: number): readonly Period[] =>
  LABELS.map((label, i) => ({
    year: taxYear(first).year,
    value: `Q${i + 1}`,
    label,
    from: startOf(first, 3 + 3 * i),
    to: startOf(first, 6 + 3 * i),
  }));

/** The quarters of these years that are over: the newest year lacks some, or all of them. */
export const pastQuarters = (now = Date.now()): readonly Period[] =>
  firstYears(now)
    .flatMap(quartersOf)
    .filter(({ to }) => to <= now);

/** The value of a whole year, in the list of its quarters. */
export const WHOLE = 'YEAR';

/** These years and their quarters, as far as they have begun. */
export const begunPeriods = (now = Date.now()): readonly Period[] =>
  firstYears(now)
    .flatMap((first) => [{ ...taxYear(first), value: WHOLE, label: 'Whole year' }, ...quartersOf(first)])
    .filter(({ from }) => from <= now)
    .map((period) => (period.to > now ? { ...period, label: `${period.label}, so far` } : period));

/** The last day of a period, or today while it still runs. */
export const lastDayOf = ({ to }: Period, now = Date.now()): string => dateOf(Math.min(to - 1, now));
