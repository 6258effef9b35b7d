import { isRecord } from '@/core/records';
import type { RangeEntry } from '@/data/store/graph';

/** The series in an answer: without points when the backend has none. */
export function rangeEntry(answer: unknown): RangeEntry {
  const fields = isRecord(answer) ? answer : {};
  return { ...fields, prices: Array.isArray(fields.prices) ? fields.prices : [] };
}
