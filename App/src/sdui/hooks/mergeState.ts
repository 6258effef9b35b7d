import { type AnyRecord, isRecord, mapRecord, readKeys } from '@/core/records';

function merged(held: unknown, value: unknown): unknown {
  if (!held || value == null) return value;
  if (Array.isArray(held)) return held.concat(value);
  return isRecord(held) && typeof value === 'object' ? { ...held, ...value } : value;
}

/** The entries that an answer of the server changes: lists grow, records take over fields, others are replaced. */
export const mergedEntries = (incoming: AnyRecord, held: Readonly<AnyRecord>): AnyRecord =>
  mapRecord(incoming, (value, key) => merged(readKeys(held, [key]), value));
