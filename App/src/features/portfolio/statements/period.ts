import { textOf } from '@/core/expressions/values';

/** The period of a tax report. The form keeps it in store entries, where the buttons of the page read it. */
export interface Period {
  year?: string;
  quarter?: string;
}

/** The name of a year or quarter. Pages may send a number such as 2026, but a report is asked for by a text. */
export const nameOf = (value: unknown): string | undefined => textOf(value ?? '') || undefined;

export const periodIn = (entry: (key: string) => unknown): Period => ({
  year: nameOf(entry('selectedFY')),
  quarter: nameOf(entry('selectedQuarter')),
});
