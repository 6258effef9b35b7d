import type { TypedDocumentNode } from '@apollo/client';
import { type DocumentNode, Kind, OperationTypeNode } from 'graphql';
import { awaited } from '@/core/async';
import { SessionEnded } from '@/core/telemetry/errors';
import { authState, sameSession } from '@/data/session/session';
import { client } from './client';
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

/** Some services have mutations that only read. */
const isMutation = ({ definitions: [first] }: DocumentNode) =>
  first?.kind === Kind.OPERATION_DEFINITION && first.operation === OperationTypeNode.MUTATION;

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
      // a request that can be cancelled is not shared: other callers would lose their answer
      context: signal ? { ...context, fetchOptions: { signal }, queryDeduplication: false } : context,
    };
    const { data } = isMutation(query)
      ? await client.mutate({ mutation: query, ...how, fetchPolicy: 'no-cache' })
      : await client.query({ query, ...how, fetchPolicy: isCached ? 'cache-first' : 'no-cache' });
    // the answer may have come already, but nobody wants it any more
    if (signal?.aborted) throw new Error('the request was cancelled');
    return (Object.values(data ?? {})[0] ?? null) as D[keyof D];
  };
  const answer = forThisUser()(request());
  return signal ? answer : awaited(answer);
}
