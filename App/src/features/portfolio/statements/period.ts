/** Of a tax report. Its form keeps it in the component state, where the buttons of the page find it. */
export interface Period {
  year?: string;
  quarter?: string;
}

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

export const periodIn = (entry: (key: string) => unknown): Period => ({
  year: textOf(entry('selectedFY')),
  quarter: textOf(entry('selectedQuarter')),
});
