import { type AnyRecord, isRecord, mapRecord, readKeys } from '@/core/records';

function merged(held: unknown, value: unknown): unknown {
  if (!held) return value;
  if (Array.isArray(held)) return held.concat(value);
  return isRecord(held) && typeof value === 'object' ? { ...held, ...value } : value;
}

/** The state with an answer of the server folded in: lists grow, records take over fields, other values change. */
export const getMergedStateData = (incoming: AnyRecord, current: AnyRecord): AnyRecord => ({
  ...current,
  ...mapRecord(incoming, (value, key) => merged(readKeys(current, [key]), value)),
});
