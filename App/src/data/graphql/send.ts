import type { TypedDocumentNode } from '@apollo/client';
import { canonicalStringify } from '@apollo/client/utilities';
import type { DocumentNode } from 'graphql';
import { awaited, StillWaiting } from '@/core/async';
import type { AnyRecord } from '@/core/records';
import { fieldOf, isMutation } from '@/data/catalogue/operation';
import { onSession } from '@/data/session/events';
import { isOffline } from '@/data/session/offline';
import { authState } from '@/data/session/session';
import { verdictOf } from '@/data/verdict';
import { type CallArgs, forThisUser } from './ask';
import { client } from './client';
import { NotSent, outcomeOf, refusalIn, Unconfirmed } from './outcomes';
import type { OperationContext } from './tenant';

export interface SendOptions extends OperationContext {
  /** The answer says by itself whether it was done. */
  tellsSuccess?: boolean;
  /** A null answer, too, means that it was done. */
  mayBeEmpty?: boolean;
}

async function exchange(operation: DocumentNode, variables: AnyRecord, options: SendOptions) {
  const { tellsSuccess, mayBeEmpty, ...given } = options;
  if (await isOffline()) throw new NotSent('the device is offline');
  let hasLeft = false;
  const leaves = () => {
    hasLeft = true;
  };
  const context = { ...given, leaves };
  const how = { variables, context, fetchPolicy: 'no-cache' } as const;
  let answer: unknown;
  try {
    const { data } = isMutation(operation)
      ? await client.mutate({ mutation: operation, ...how })
      : await client.query({ query: operation, ...how });
    [answer] = Object.values(data ?? {});
  } catch (error) {
    throw outcomeOf(error, hasLeft);
  }
  const refusal = tellsSuccess && refusalIn(answer);
  if (refusal) throw refusal;
  const isDone = tellsSuccess ? verdictOf(answer) === true : mayBeEmpty || answer != null;
  if (!isDone) throw new Unconfirmed('the answer does not tell', answer);
  return answer;
}

interface Call {
  what: string;
  outcome: Promise<unknown>;
}
/** The newest call of each operation, while somebody waits for its outcome. */
const newest = new Map<string, Call>();
onSession('ended', () => newest.clear());

/** Lets the user send the same once more, although this has no answer yet. */
export function letGo(outcome: Promise<unknown>): void {
  for (const [field, call] of newest) if (call.outcome === outcome) newest.delete(field);
}

const followed = new WeakSet<Promise<unknown>>();
/**
 * True only for the first caller that asks about an outcome. Both presses of a double press get the same outcome, and
 * only one of them may show a message or open a page.
 */
export function isFirstToFollow(outcome: Promise<unknown>): boolean {
  const isFirst = !followed.has(outcome);
  followed.add(outcome);
  return isFirst;
}

/**
 * Sends what changes something at the backend, once, and answers with the value of the operation's one field. Rejects
 * with `Refused`, `Unconfirmed` or `NotSent`, and with `SessionEnded` when the user has signed out meanwhile. A call
 * that equals the newest one under way is a double press: it gets the same promise. Any other waits for its turn, so
 * that the user's last choice is the last one at the backend, too. After 30 s the wait ends, for this caller and for
 * those in the queue, but the request goes on.
 */
export function send<D extends object, V>(
  operation: TypedDocumentNode<D, V>,
  ...[variables, options = {}]: CallArgs<V, SendOptions>
): Promise<NonNullable<D[keyof D]>> {
  const field = fieldOf(operation);
  const what = canonicalStringify([variables ?? {}, options]);
  const before = newest.get(field);
  if (before?.what === what) return before.outcome as Promise<NonNullable<D[keyof D]>>;

  const ours = forThisUser();
  const turn = Promise.allSettled([before?.outcome]);
  const isOpen = () => !!authState().access_token;
  const wasOpen = isOpen();
  const work = ours(turn).then(() => {
    if (wasOpen && !isOpen()) throw new NotSent('the app was locked meanwhile');
    return ours(exchange(operation, { ...variables }, options));
  });
  const outcome = awaited(work).catch((error: unknown) => {
    throw error instanceof StillWaiting ? new Unconfirmed(error) : error;
  });
  const call = { what, outcome };
  newest.set(field, call);
  const end = () => {
    if (newest.get(field) === call) newest.delete(field);
  };
  outcome.then(end, end);
  return outcome as Promise<NonNullable<D[keyof D]>>;
}
