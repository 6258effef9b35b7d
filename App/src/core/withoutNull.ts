import { type AnyRecord, isRecord, own } from '@/core/records';

/**
 * What may be null and keep it: the field itself, the fields of its record (all, or the named ones), or the places of
 * its list, which holds records or further lists.
 */
type Meaning = 'itself' | 'fields' | readonly string[] | 'places' | 'placesOfLists';

/** Where null is a value. Everywhere else it says nothing, and is gone before anybody reads the data. */
const values: Readonly<Record<string, Meaning>> = {
  // null empties an entry of the component state
  componentStateData: 'fields',
  initialState: 'fields',
  stateIdentifiersToUpdate: 'fields',
  stateToUpdate: 'fields',
  stateUpdates: 'fields',
  stateValue: 'itself',
  updateStateParams: 'fields',

  // null may clear what the backend has stored
  queryMutationVariables: 'fields',
  variables: 'fields',

  // null differs from the default
  bottomBarColor: 'itself',
  customRealtimeProps: 'fields',
  titleProps: 'itself',
  validations: ['precision'],
  waitMessageTime: 'itself',

  // each entry belongs to a tab, a cell or an action
  callBackParams: 'places',
  cellProps: 'places',
  components: 'places',
  renderSceneData: 'placesOfLists',
  routes: 'places',
  subComponents: 'places',
  tabBody: 'placesOfLists',
  tabHeader: 'places',
};

/** Where null is a value in actions only. */
const valuesInActions: Readonly<Record<string, Meaning>> = {
  // null empties an entry of the component state
  identifiers: 'fields',
  value: 'itself',

  // with null as its condition, an action never runs
  condition: 'itself',
};

function meaningOf(name: string, around: AnyRecord, isInAction: boolean): Meaning | undefined {
  // each article belongs to the node at its place
  if (name === 'items' && 'byteLayout' in around) return 'places';
  return (isInAction ? own(valuesInActions, name) : undefined) ?? own(values, name);
}

/** Whether the field holds an action, several of them, or a part of one. */
const leadsToAction = (name: string, value: unknown, isInAction: boolean) =>
  /^(actions$|callback)/i.test(name) ||
  (isInAction && name !== 'attributes' && (name === 'params' || !Array.isArray(value)));

/** Parts of a node which are records or lists, or else missing: whoever reads and patches nodes relies on that. */
const parts: readonly string[] = ['actions', 'attributes', 'dataFetchDetails', 'subComponents'];
const isFit = (name: string, value: unknown, { type }: AnyRecord) =>
  typeof value === 'object' || typeof type !== 'string' || !parts.includes(name);

/** What keeps the place of null. Nothing is drawn of it. */
const nothing = { places: {}, placesOfLists: [] };

function cleanList(list: readonly unknown[], isInAction: boolean, meaning?: Meaning): readonly unknown[] {
  const empty = own<object>(nothing, meaning);
  const placed = empty ? list.map((entry) => entry ?? empty) : list;
  const filled = placed.some(isRecord) ? placed.filter((entry) => entry !== null) : placed;
  const next = filled.map((entry) => clean(entry, isInAction));
  return next.length === list.length && next.every((entry, i) => entry === list[i]) ? list : next;
}

function clean(data: unknown, isInAction: boolean, meaning?: Meaning): unknown {
  if (Array.isArray(data)) return cleanList(data, isInAction, meaning);
  if (!isRecord(data)) return data;
  let next = data;
  for (const [name, value] of Object.entries(data)) {
    const meant = meaningOf(name, data, isInAction);
    const isMeant =
      meant === 'itself' || meaning === 'fields' || (typeof meaning === 'object' && meaning.includes(name));
    if (value === null && isMeant) continue;
    const isGiven = value !== null && isFit(name, value, data);
    const known = isGiven ? clean(value, leadsToAction(name, value, isInAction), meant) : undefined;
    if (known === value) continue;
    if (next === data) next = { ...data };
    if (known === undefined) delete next[name];
    else next[name] = known;
  }
  return next;
}

/**
 * Data of the backend without null, at every depth: a default such as `{ rows = [] }` is enough for whoever reads it.
 * Lists of records lose their empty entries. Where a place counts, an empty record or list keeps it, which draws nothing;
 * lists of texts and numbers keep null. Data without null stays the same object.
 */
export const withoutNull = <T>(data: T): T => clean(data, false) as T;
