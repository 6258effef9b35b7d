import { type AnyRecord, isPlain, isRecord } from '@/core/records';

/** What the component state or an action gets, for which null is a value. */
const handedOn: readonly string[] = [
  'actions',
  'customRealtimeProps',
  'initialState',
  'params',
  'stateValue',
];

const cleaned = new WeakMap<object, unknown>();

function clean(data: object): unknown {
  if (Array.isArray(data)) {
    const next = data.map(givenOnly);
    return next.every((entry, i) => entry === data[i]) ? data : next;
  }
  let next = data as AnyRecord;
  for (const [name, value] of Object.entries(data)) {
    if (handedOn.includes(name)) continue;
    const given = givenOnly(value);
    if (given === value && value !== undefined) continue;
    if (next === data) next = { ...data };
    if (given === undefined) delete next[name];
    else next[name] = given;
  }
  return next;
}

/**
 * Data without the fields that are empty, at every depth: a widget that lays a record over its own defaults must not lose
 * them. Nodes stay as they are, because their actions may write what is empty; they are cleaned when they are drawn.
 */
export function givenOnly<T>(data: T): T {
  if (typeof data !== 'object' || data === null) return data;
  if (!Array.isArray(data) && (!isPlain(data) || isRecord(data.attributes))) return data;
  if (!cleaned.has(data)) cleaned.set(data, clean(data));
  return cleaned.get(data) as T;
}
