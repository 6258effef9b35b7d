/** How the times below a chart are written: 9:05 am, 04/03 or 03/2024. */
export type TimeFormat = 'DAY' | 'WEEK' | 'YEAR';

/** A time that a chart can show. Layouts and answers send lists of them. */
export interface TimeRange {
  /** The key under which the series of this range is kept. */
  key: string;
  /** What its button says. */
  graphLabel: string;
  timeFormat?: TimeFormat;
  /** The name of the range in requests for stock prices. */
  graphKey?: string;
}

/** The ranges of a chart whose layout names none. `query` is the name that the backend expects. */
export const RANGES = [
  { key: 'day', graphLabel: '1D', timeFormat: 'DAY', query: '1day' },
  { key: 'week', graphLabel: '1W', timeFormat: 'WEEK', query: '1week' },
  { key: 'month', graphLabel: '1M', timeFormat: 'WEEK', query: '1month' },
  { key: 'year', graphLabel: '1Y', timeFormat: 'YEAR', query: '1year' },
] as const satisfies readonly (TimeRange & { query: string })[];

/** The same for what has one price a day: the times below its chart are days. */
export const DAILY_RANGES: readonly TimeRange[] = RANGES.map((range) =>
  range.timeFormat === 'DAY' ? { ...range, timeFormat: 'WEEK' } : range,
);
