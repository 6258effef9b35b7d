import { remembered } from './remembered';

export type AnyRecord = Record<string, unknown>;

export const isRecord = (value: unknown): value is AnyRecord =>
  value !== null && typeof value === 'object' && !Array.isArray(value);

/** The entry that a table itself holds; never what every object inherits, like "constructor". */
export const own = <T>(table: Readonly<Record<string, T>>, name: unknown): T | undefined =>
  (typeof name === 'string' || typeof name === 'number') && Object.hasOwn(table, name)
    ? table[name]
    : undefined;

/** Whether two ids or days are the same: a backend may write one as a number and the other as a text. */
export const isSame = (one: unknown, other: unknown) => String(one) === String(other);

/** The same for names and labels, whose capitals may differ. */
export const isSameWord = (one: unknown, other: unknown) =>
  String(one).toLowerCase() === String(other).toLowerCase();

/** The record with every value changed; an empty one for what is no record. */
export const mapRecord = (record: unknown, change: (value: unknown, key: string) => unknown): AnyRecord =>
  Object.fromEntries(
    Object.entries(isRecord(record) ? record : {}).map(([key, value]) => [key, change(value, key)]),
  );

/** The records in a list of the backend: what is no record, or an empty one, costs its own row. */
export const recordsIn = <T extends object = AnyRecord>(list: unknown): readonly T[] =>
  Array.isArray(list)
    ? (list.filter((entry) => isRecord(entry) && Object.keys(entry).length) as object[] as T[])
    : [];

/** The keys of a path such as "a.b[0].c". */
export const keysOf = remembered((path): readonly string[] => path.split(/[.[\]]+/).filter(Boolean), 5000);

export function readKeys(root: unknown, keys: readonly string[]): unknown {
  let value = root;
  for (const key of keys) {
    if (value === null || typeof value !== 'object' || !Object.hasOwn(value, key)) return undefined;
    value = (value as AnyRecord)[key];
  }
  return value;
}

/** The value at a path, through own keys only; nothing where the path leads nowhere. */
export const readPath = (root: unknown, path: string): unknown => readKeys(root, keysOf(path));

/** A copy of the record with another value at the path. Missing levels become records. */
export function writePath<T extends object>(root: T, path: string, value: unknown): T {
  const keys = keysOf(path);
  if (!keys.length || keys.includes('__proto__')) return root;
  const write = (level: unknown, depth: number): unknown => {
    const key = keys[depth];
    if (key === undefined) return value;
    const next = write(readKeys(level, [key]), depth + 1);
    if (!Array.isArray(level)) return { ...(isRecord(level) ? level : {}), [key]: next };
    const copy = [...level];
    copy[Number(key)] = next;
    return copy;
  };
  return write(root, 0) as T;
}

/** The new value, built from the old objects wherever nothing has changed, so that `===` finds no change there. */
export function equalShare<T>(old: unknown, next: T): T {
  if (Object.is(old, next)) return next;
  if (old === null || next === null || typeof old !== 'object' || typeof next !== 'object') return next;
  if (Array.isArray(next)) {
    if (!Array.isArray(old)) return next;
    const shared = next.map((part, i) => equalShare(old[i], part));
    return shared.length === old.length && shared.every((part, i) => Object.is(part, old[i]))
      ? (old as T)
      : (shared as T);
  }
  if (!isPlain(old) || !isPlain(next)) return next;
  const keys = Object.keys(next);
  let same = keys.length === Object.keys(old).length;
  const shared: AnyRecord = {};
  for (const key of keys) {
    if (key === '__proto__') continue;
    const part = equalShare(old[key], next[key]);
    shared[key] = part;
    same &&= Object.hasOwn(old, key) && Object.is(part, old[key]);
  }
  return (same ? old : shared) as T;
}

/** Whether this is plain data: no instance of a class and no React element. */
export function isPlain(value: object): value is AnyRecord {
  const prototype = Object.getPrototypeOf(value);
  return (prototype === Object.prototype || prototype === null) && !Object.hasOwn(value, '$$typeof');
}
