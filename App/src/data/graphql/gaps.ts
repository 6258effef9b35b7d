import { ApolloLink } from '@apollo/client';
import { map } from 'rxjs';
import { isRecord } from '@/core/records';

/** Parts of a layout's nodes. Whoever patches or reads a node counts on a record or a list, or on nothing. */
const parts: readonly string[] = ['attributes', 'subComponents', 'actions', 'dataFetchDetails'];

const isFit = ([name, value]: [string, unknown]) =>
  !parts.includes(name) || (typeof value === 'object' && value !== null);

/** The entries of a feed and what is known of them are two lists, which belong together by their places. */
const PAIRED = 'getCryptoBytesLayoutV2';

/** Data without the empty entries of its lists, and without what cannot be a part of a node. */
function withoutGaps(data: unknown): unknown {
  if (Array.isArray(data)) {
    // among numbers and texts null has a place
    const holdsRecords = data.every((entry) => typeof entry === 'object');
    return (holdsRecords ? data.filter((entry) => entry !== null) : data).map(withoutGaps);
  }
  if (!isRecord(data)) return data;
  const isNode = typeof data.type === 'string';
  const fit = Object.entries(data).filter((entry) => !isNode || isFit(entry));
  return Object.fromEntries(fit.map(([name, value]) => [name, withoutGaps(value)]));
}

/** One empty entry costs a row, and not the page that reads the list. */
export const gaps = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) =>
      'data' in result && !(result.data && PAIRED in result.data)
        ? { ...result, data: withoutGaps(result.data) as typeof result.data }
        : result,
    ),
  ),
);
