import { type AnyRecord, isPlain, isRecord, own } from '@/core/records';

/**
 * How far below a name null is a value: 0 stands for the field itself, 1 for the fields of the record in it, 2 for the
 * fields of the records in that.
 */
type Levels = readonly number[];
type Table = Readonly<Record<string, Levels>>;

/** Null empties an entry of the component state, or a field of one, such as the text of an input. */
const ENTRIES: Levels = [1, 2];

/** Where null takes something away, or differs from the default. Everywhere else it is a field that was left out. */
const values: Table = {
  default_states: ENTRIES,
  initialState: ENTRIES,
  stateIdentifiersToUpdate: ENTRIES,
  stateToUpdate: ENTRIES,
  stateUpdates: ENTRIES,
  updateStateParams: ENTRIES,
  // these entries are records of the backend themselves
  componentStateData: [1],
  stateValue: [1],

  // looks that are laid over the node's own
  condition: [2],
  failure: [1],
  failureAttributes: [1],
  selectedProps: [2, 3],
  success: [1],
  successAttributes: [1],
  unSelectedProps: [1],

  // laid over what is known of the user
  investorDetails: [1],
  userInfo: [1],
  userKycData: [1],

  // null differs from the default
  bottomBarColor: [0],
  compareValue: [0],
  customRealtimeProps: [1],
  portfolio_balance: [0],
  titleProps: [0],
  validations: [1],
  waitMessageTime: [0],
};

/** The same for names that mean something else outside of actions. */
const valuesInActions: Table = {
  condition: [0, 1],
  failure: [],
  identifiers: ENTRIES,
  success: [],
  value: [0, ...ENTRIES],
};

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
const isNode = ({ type }: AnyRecord) => typeof type === 'string';
const isFit = (name: string, value: unknown, holder: AnyRecord) =>
  typeof value === 'object' || !isNode(holder) || !parts.includes(name);

/** What the names above a value say of it. */
interface Place {
  levels: Levels;
  /**
   * It belongs to an action, and not to the nodes or rows that an action hands on. An action may have any name, and stand
   * in any list, but what it reads lies in its `params`.
   */
  isInAction: boolean;
  hasPlaces: boolean;
}
const TOP: Place = { levels: [], isInAction: false, hasPlaces: true };

/** The levels for a field, by its own name and those above it. */
const levelsOf = (name: string, { levels, isInAction }: Place): Levels => [
  ...levels,
  ...((isInAction && own(valuesInActions, name)) || own(values, name) || []),
];

const inside = (name: string, value: unknown, around: Place): Place => ({
  levels: levelsOf(name, around)
    .filter((level) => level > 0)
    .map((level) => level - 1),
  isInAction:
    /^actions$|^params$|callback|navigationParams$/i.test(name) ||
    (around.isInAction && !parts.includes(name) && !Array.isArray(value)),
  hasPlaces: placed.includes(name),
});

const isObject = (value: unknown) => typeof value === 'object' && value !== null;

function cleanList(list: readonly unknown[], place: Place): readonly unknown[] {
  // lists of texts and numbers keep it
  if (list.some((entry) => entry !== null) && !list.some(isObject)) return list;
  const nothing = list.some(Array.isArray) ? [] : {};
  const next = place.hasPlaces
    ? list.map((entry) => entry ?? nothing)
    : list.filter((entry) => entry !== null);
  const cleaned = next.map((entry) => clean(entry, inside('', entry, place)));
  return cleaned.length === list.length && cleaned.every((entry, i) => entry === list[i]) ? list : cleaned;
}

function cleanRecord(data: AnyRecord, place: Place): AnyRecord {
  let next = data;
  for (const [name, value] of Object.entries(data)) {
    const isNothing = value === null || value === undefined;
    const isLeftOut = isNothing ? !levelsOf(name, place).includes(0) : !isFit(name, value, data);
    const known =
      isObject(value) && !handedOn.includes(name) ? clean(value, inside(name, value, place)) : value;
    if (known === value && !isLeftOut) continue;
    if (next === data) next = { ...data };
    if (isLeftOut) delete next[name];
    else next[name] = known;
  }
  return next;
}

/** Nodes that were cleaned before: one that follows a feed comes again with each message, mostly with the same children. */
const knownNodes = new WeakMap<AnyRecord, AnyRecord>();

function clean(data: unknown, place: Place): unknown {
  if (Array.isArray(data)) return cleanList(data, place);
  if (!isRecord(data) || !isPlain(data)) return data;
  // inside an entry or an action, the same node may keep a null that it loses anywhere else
  if (!isNode(data) || place.levels.length || place.isInAction) return cleanRecord(data, place);
  const known = knownNodes.get(data) ?? cleanRecord(data, place);
  knownNodes.set(data, known);
  return known;
}

/**
 * Data of the backend without the fields that are null, at every depth: a default such as `{ rows = [] }` is enough for
 * whoever reads them. Lists of records lose null, too; where places count, an empty record stands there, which
 * `recordsIn` leaves out. Data without null stay the same object. `name` is the field that the data come from.
 */
export const withoutNull = <T>(data: T, name = ''): T =>
  clean(data, { ...inside(name, data, TOP), hasPlaces: true }) as T;
