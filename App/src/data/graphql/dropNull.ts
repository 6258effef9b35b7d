import { ApolloLink } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { Kind, type SelectionSetNode } from 'graphql';
import { map } from 'rxjs';
import { isRecord, mapRecord } from '@/core/records';
import { withoutNull } from '@/core/withoutNull';
import { contextOf } from './tenant';

/**
 * The answer without null. Only the fields that the document asks for keep it: if one of them were missing, the client
 * would take the answer for incomplete, and ask again each time.
 */
function cleaned(answer: unknown, document: SelectionSetNode | undefined, root = ''): unknown {
  if (!document || answer === null) return withoutNull(answer, root);
  if (Array.isArray(answer)) return answer.map((each) => cleaned(each, document));
  const fields = document.selections.filter((each) => each.kind === Kind.FIELD);
  return mapRecord(answer, (value, key) =>
    cleaned(value, fields.find(({ name, alias }) => (alias ?? name).value === key)?.selectionSet, key),
  );
}

/** Takes null out of all answers, so that nobody else has to think of it. */
export const dropNull = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) =>
      'data' in result && isRecord(result.data) && !contextOf(operation).asSent
        ? { ...result, data: cleaned(result.data, getMainDefinition(operation.query).selectionSet) as never }
        : result,
    ),
  ),
);
