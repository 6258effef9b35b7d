import type { TypedDocumentNode } from '@apollo/client';
import { canonicalStringify, print } from '@apollo/client/utilities';
import type { DocumentNode, FieldNode } from 'graphql';
import { awaited } from '@/core/async';
import type { AnyRecord } from '@/core/records';
import { SessionEnded } from '@/core/telemetry/errors';
import { fieldOf, isMutation, operationIn } from '@/data/catalogue/operation';
import { authState, sameSession } from '@/data/session/session';
import { cache, client } from './client';
import type { OperationContext } from './tenant';

export interface AskOptions extends OperationContext {
  /** Cancels the request. A caller with a signal sets its own time limit: the 30 s do not apply. */
  signal?: AbortSignal;
  /** Uses an answer that the client still has in its cache. */
  isCached?: boolean;
}

/** The arguments that follow an operation. The variables can be left out only when it needs none. */
export type CallArgs<V, O> =
  NonNullable<unknown> extends V ? [variables?: V, options?: O] : [variables: V, options?: O];

/**
 * Returns a function that waits for work and passes on its result. When the user has signed out meanwhile, it rejects
 * with `SessionEnded`.
 */
export function forThisUser() {
  const { refresh_token } = authState();
  const isSame = sameSession();
  // a request from before the sign-in belongs to no user: its answer always counts
  const isOurs = () => !refresh_token || isSame();
  return async <T>(work: Promise<T>): Promise<T> => {
    const [outcome] = await Promise.allSettled([work]);
    if (!isOurs()) throw new SessionEnded('the user has signed out');
    if (outcome.status === 'rejected') throw outcome.reason;
    return outcome.value;
  };
}

/** An empty answer must not stay in the client's cache: whoever tries again wants to ask. */
export function forgetEmpty(operation: DocumentNode, variables: AnyRecord = {}) {
  const fieldName = fieldOf(operation);
  const [field] = operationIn(operation).selectionSet.selections as [FieldNode];
  // the same field also holds the answers to other questions, and who has asked those would ask again
  const own = cache.policies.getStoreFieldName({ typename: 'Query', fieldName, field, variables });
  cache.modify({
    id: 'ROOT_QUERY',
    fields: {
      [fieldName]: (answer, { storeFieldName, DELETE }) =>
        storeFieldName === own && !Object.keys(answer ?? {}).length ? DELETE : answer,
    },
  });
}

/** The requests that began just now, by what they ask for. */
const begun = new Map<string, Promise<unknown>>();
/**
 * Lets the parts of a page that ask for the same thing at once share a request. Whoever asks later gets an answer of
 * their own, because something may have changed since the earlier request was sent.
 */
function atOnce<T>(what: readonly unknown[], request: () => Promise<T>): Promise<T> {
  const name = canonicalStringify(what);
  const shared = begun.get(name) ?? request();
  begun.set(name, shared);
  const end = () => begun.delete(name);
  setTimeout(end);
  // on a busy device the answer may come before the timer: whoever tries again then must not get the same failure
  shared.then(end, end);
  return shared as Promise<T>;
}

/**
 * Asks the backend, and answers with the value of the operation's one field. Rejects with `SessionEnded` when the
 * user has signed out meanwhile, and with `StillWaiting` after 30 s.
 */
export function ask<D extends object, V>(
  operation: TypedDocumentNode<D, V>,
  ...[variables, { signal, isCached, ...context } = {}]: CallArgs<V, AskOptions>
): Promise<D[keyof D]> {
  const request = async () => {
    const query = operation as TypedDocumentNode<Record<string, unknown>>;
    const how = {
      variables: { ...variables },
      context: signal ? { ...context, fetchOptions: { signal } } : context,
    };
    // some services have mutations that only read
    const { data } = isMutation(query)
      ? await client.mutate({ mutation: query, ...how, fetchPolicy: 'no-cache' })
      : await client.query({ query, ...how, fetchPolicy: isCached ? 'cache-first' : 'no-cache' });
    // the answer may have come already, but nobody wants it any more
    if (signal?.aborted) throw new Error('the request was cancelled');
    const answer = Object.values(data ?? {})[0] ?? null;
    if (isCached && !Object.keys(answer ?? {}).length) forgetEmpty(operation, variables as AnyRecord);
    return answer as D[keyof D];
  };
  // a request that can be cancelled is not shared: other callers would lose their answer
  const work = signal ? request() : atOnce([print(operation), variables, isCached, context], request);
  const answer = forThisUser()(work);
  return signal ? answer : awaited(answer);
}
