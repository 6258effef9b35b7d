export interface Quarter {
  /** "2026-27": tax years begin in April. */
  year: string;
  value: string;
  label: string;
  from: number;
  /** The first moment after the quarter. */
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

/** The quarters of these years that are over: the newest year lacks some, or all of them. */
export const pastQuarters = (now = Date.now()): readonly Quarter[] =>
  firstYears(now)
    .flatMap((first) =>
      LABELS.map((label, i) => ({
        year: taxYear(first).year,
        value: `Q${i + 1}`,
        label,
        from: startOf(first, 3 + 3 * i),
        to: startOf(first, 6 + 3 * i),
      })),
    )
    .filter(({ to }) => to <= now);
