import type { TypedDocumentNode } from '@apollo/client';
import { type DocumentNode, Kind, OperationTypeNode } from 'graphql';
import { awaited } from '@/core/async';
import { SessionEnded } from '@/core/telemetry/errors';
import { authState, sameSession } from '@/data/session/session';
import { client } from './client';
import type { OperationContext } from './tenant';

export interface AskOptions extends OperationContext {
  /** Gives the request up. Whoever may do that also says how long he waits. */
  signal?: AbortSignal;
  /** Takes an answer that the client still holds. */
  isCached?: boolean;
}

/** What may follow an operation: its variables are left out only where it needs none. */
export type CallArgs<V, O> =
  NonNullable<unknown> extends V ? [variables?: V, options?: O] : [variables: V, options?: O];

/** Passes on what comes of work for the user of now. Once he has signed out, that is `SessionEnded`. */
export function forThisUser() {
  const { refresh_token } = authState();
  const isSame = sameSession();
  // what is asked before anybody has signed in is nobody's
  const isOurs = () => !refresh_token || isSame();
  return async <T>(work: Promise<T>): Promise<T> => {
    const [outcome] = await Promise.allSettled([work]);
    if (!isOurs()) throw new SessionEnded('the user has signed out');
    if (outcome.status === 'rejected') throw outcome.reason;
    return outcome.value;
  };
}

/** Some services have mutations that only tell something. */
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
      // a request that may be given up is shared with nobody
      context: signal ? { ...context, fetchOptions: { signal }, queryDeduplication: false } : context,
    };
    const { data } = isMutation(query)
      ? await client.mutate({ mutation: query, ...how, fetchPolicy: 'no-cache' })
      : await client.query({ query, ...how, fetchPolicy: isCached ? 'cache-first' : 'no-cache' });
    return (Object.values(data ?? {})[0] ?? null) as D[keyof D];
  };
  const answer = forThisUser()(request());
  return signal ? answer : awaited(answer);
}
