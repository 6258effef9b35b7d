import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';
import { isRecord } from '@/core/records';

/**
 * Parts of a layout's node. Each must be a record or a list, or be missing: the code that reads and patches nodes
 * relies on that.
 */
const parts: readonly string[] = ['attributes', 'subComponents', 'actions', 'dataFetchDetails'];

const isFit = ([name, value]: [string, unknown]) =>
  !parts.includes(name) || (typeof value === 'object' && value !== null);

/**
 * This answer holds two lists that belong together by position. Dropping an entry from one of them would shift it
 * against the other.
 */
const PAIRED = 'getCryptoBytesLayoutV2';

/** The data without the empty entries of its lists, and without parts of nodes that are neither a record nor a list. */
function withoutGaps(data: unknown): unknown {
  if (Array.isArray(data)) {
    // among numbers and texts, null may have a meaning
    const holdsRecords = data.every((entry) => typeof entry === 'object');
    return (holdsRecords ? data.filter((entry) => entry !== null) : data).map(withoutGaps);
  }
  if (!isRecord(data)) return data;
  const isNode = typeof data.type === 'string';
  const fit = Object.entries(data).filter((entry) => !isNode || isFit(entry));
  return Object.fromEntries(fit.map(([name, value]) => [name, withoutGaps(value)]));
}

/** Drops the empty entries of lists from answers, so that each of them costs a row and not the whole page. */
export const gaps = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) =>
      'data' in result && !(result.data && PAIRED in result.data)
        ? { ...result, data: withoutGaps(result.data) as typeof result.data }
        : result,
    ),
  ),
);
