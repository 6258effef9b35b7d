/** The period of a tax report. The form keeps it in store entries, where the buttons of the page read it. */
export interface Period {
  year?: string;
  quarter?: string;
}

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);

export const periodIn = (entry: (key: string) => unknown): Period => ({
  year: textOf(entry('selectedFY')),
  quarter: textOf(entry('selectedQuarter')),
});
