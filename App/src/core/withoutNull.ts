import { type AnyRecord, isRecord } from '@/core/records';

/** The backend gets these back as it has sent them: null may clear what it has stored. */
const handedOn: readonly string[] = ['queryMutationVariables', 'variables'];

/** Lists in which each entry has its place: it belongs to a tab, a cell or an action, or a full page is known by them. */
const placed: readonly string[] = [
  'bodyData',
  'callBackParams',
  'cellProps',
  'chips',
  'components',
  'graphComparisonPoints',
  'historyDetails',
  'items',
  'orders',
  'renderSceneData',
  'routes',
  'subComponents',
  'tabBody',
  'tabHeader',
];

/** Parts of a node which are records or lists, or else missing: whoever reads and patches nodes relies on that. */
const parts: readonly string[] = ['actions', 'attributes', 'dataFetchDetails', 'subComponents'];
const isFit = (name: string, value: unknown, { type }: AnyRecord) =>
  typeof value === 'object' || typeof type !== 'string' || !parts.includes(name);

const isObject = (value: unknown) => typeof value === 'object' && value !== null;

function cleanList(list: readonly unknown[], hasPlaces: boolean): readonly unknown[] {
  // lists of texts and numbers keep it
  if (list.some((entry) => entry !== null) && !list.some(isObject)) return list;
  const nothing = list.some(Array.isArray) ? [] : {};
  const next = hasPlaces ? list.map((entry) => entry ?? nothing) : list.filter((entry) => entry !== null);
  const cleaned = next.map((entry) => clean(entry));
  return cleaned.length === list.length && cleaned.every((entry, i) => entry === list[i]) ? list : cleaned;
}

function clean(data: unknown, hasPlaces = false): unknown {
  if (Array.isArray(data)) return cleanList(data, hasPlaces);
  if (!isRecord(data)) return data ?? undefined;
  let next = data;
  for (const [name, value] of Object.entries(data)) {
    if (handedOn.includes(name)) continue;
    const known = isFit(name, value, data) ? clean(value, placed.includes(name)) : undefined;
    if (known === value) continue;
    if (next === data) next = { ...data };
    next[name] = known;
  }
  return next;
}

/**
 * Data of the backend with undefined in place of null, at every depth: a default such as `{ rows = [] }` is enough for
 * whoever reads it, and a record that is laid over an older one still empties its fields. Lists of records lose null;
 * where places count, an empty record stands there, which `recordsIn` leaves out. Data without null stay the same object.
 */
export const withoutNull = <T>(data: T): T => (data === null ? data : (clean(data, true) as T));
