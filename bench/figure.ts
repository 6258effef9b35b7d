/** One line of the benchmark's table. */
export interface Figure {
  what: string;
  measured: number;
  baseline?: number;
  unit?: 'ms' | 'µs' | '%' | 'KB';
  /** At most so many times the baseline, at most so much, or exactly so much. Without it, for information. */
  bound?: { times: number } | { most: number } | { exactly: number };
}

export const median = (values: readonly number[]): number =>
  values.toSorted((a, b) => a - b)[values.length >> 1] ?? Number.NaN;
