import { ApolloLink } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { Kind, type SelectionSetNode } from 'graphql';
import { map } from 'rxjs';
import { isRecord, mapRecord } from '@/core/records';
import { withoutNull } from '@/core/withoutNull';

/**
 * The answer without null. Only fields that the document names keep it: without them the client would take the answer
 * for incomplete, and ask again each time.
 */
function filled(answer: unknown, document: SelectionSetNode | undefined): unknown {
  if (!document || answer === null) return withoutNull(answer);
  if (Array.isArray(answer)) return answer.map((each) => filled(each, document));
  const fields = document.selections.filter((each) => each.kind === Kind.FIELD);
  return mapRecord(answer, (value, key) =>
    filled(value, fields.find(({ name, alias }) => (alias ?? name).value === key)?.selectionSet),
  );
}

/** Takes null out of all answers and messages, so that nobody else has to think of it. */
export const gaps = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) =>
      'data' in result && isRecord(result.data)
        ? { ...result, data: filled(result.data, getMainDefinition(operation.query).selectionSet) as never }
        : result,
    ),
  ),
);
