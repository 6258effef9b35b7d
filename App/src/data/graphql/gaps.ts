import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';
import { isRecord, withoutGaps } from '@/core/records';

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

/** The data with sound nodes: their lists of records have no empty entries, and their parts are records or lists. */
function sound(data: unknown, isInNode = false): unknown {
  if (Array.isArray(data)) {
    const list = isInNode || data.some(isNode) ? withoutGaps(data) : data;
    return list.map((entry) => sound(entry, isInNode));
  }
  if (!isRecord(data)) return data;
  const isWithin = isInNode || isNode(data);
  const fit = Object.entries(data).filter((entry) => !isNode(data) || isFit(entry));
  return Object.fromEntries(fit.map(([name, value]) => [name, sound(value, isWithin)]));
}

/** Mends the layouts in answers, so that what is missing there costs a row and not the whole page. */
export const gaps = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) =>
      'data' in result && !(result.data && PAIRED in result.data)
        ? { ...result, data: sound(result.data) as typeof result.data }
        : result,
    ),
  ),
);
