/** One line of the benchmark's table. */
export interface Figure {
  what: string;
  measured: number;
  baseline?: number;
  unit?: 'ms' | 'µs' | '%' | 'KB';
  /**
   * The limit: a multiple of the baseline, a largest value, or an exact one. Without it the figure is for information
   * only.
   */
  bound?: { times: number } | { most: number } | { exactly: number };
}

export const median = (values: readonly number[]): number =>
  values.toSorted((a, b) => a - b)[values.length >> 1] ?? Number.NaN;
