import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';
import { type AnyRecord, isRecord, withoutGaps } from '@/core/records';

/**
 * Parts of a layout's node. Each must be a record or a list, or be missing: the code that reads and patches nodes
 * relies on that.
 */
const parts: readonly string[] = ['attributes', 'subComponents', 'actions', 'dataFetchDetails'];

const isFit = ([name, value]: [string, unknown]) =>
  !parts.includes(name) || (typeof value === 'object' && value !== null);

/**
 * This answer lists nodes that belong to the records of another list by position. Dropping an entry from one of them
 * would shift it against the other.
 */
const PAIRED = 'getCryptoBytesLayoutV2';

const isNode = (value: unknown) => isRecord(value) && typeof value.type === 'string';

/**
 * Where a value lies. Inside a property null means missing. Among the attributes themselves it stays, because for some
 * widgets it is a value; so it does in the rest of a node, where it may be sent on, or empty an entry of the component
 * state.
 */
type Place = 'answer' | 'paired' | 'node' | 'attributes' | 'property';

/** Attributes that are not for the widget to show: its actions, and what the component state is to hold. */
const isElsewhere = (name: string) => /^actions$|state/i.test(name);

function placeOf(name: string, around: unknown, place: Place): Place {
  // some lists in a node describe their parts like nodes, but without a type
  if (name === 'attributes' && (place === 'node' || isNode(around))) return 'attributes';
  if (place === 'attributes' || place === 'property') return isElsewhere(name) ? 'node' : 'property';
  return isNode(around) ? 'node' : place;
}

/**
 * The data with sound nodes: their lists of records have no empty entries, their properties no empty fields, and their
 * parts are records or lists.
 */
function sound(data: unknown, place: Place): unknown {
  if (Array.isArray(data)) {
    const keepsPlaces = place === 'paired' || (place === 'answer' && !data.some(isNode));
    return (keepsPlaces ? data : withoutGaps(data)).map((entry) => sound(entry, place));
  }
  if (!isRecord(data)) return data;
  const fit = Object.entries(data).filter(
    ([name, value]) => (value !== null || place !== 'property') && (!isNode(data) || isFit([name, value])),
  );
  return Object.fromEntries(fit.map(([name, value]) => [name, sound(value, placeOf(name, data, place))]));
}

/** Mends the layouts in answers, so that what is missing there costs a row and not the whole page. */
export const gaps = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) => {
      if (!('data' in result) || !result.data) return result;
      return {
        ...result,
        data: sound(result.data, PAIRED in result.data ? 'paired' : 'answer') as AnyRecord,
      };
    }),
  ),
);
