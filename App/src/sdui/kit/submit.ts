import type { TypedDocumentNode } from '@apollo/client';
import type { CallArgs } from '@/data/graphql/ask';
import { type SendOptions, send } from '@/data/graphql/send';
import type { OperationContext } from '@/data/graphql/tenant';
import { orTell, REFUSED, unconfirmed } from './tellFailure';

interface Words extends OperationContext {
  /** Where the user can see whether it was done: "your orders". */
  lookAt: string;
  /** When the backend refuses without words of its own. */
  refused?: string;
  /** What the user reads when a late answer says that it was done after all. */
  done: string;
}

/**
 * Sends something that the user has entered or decided, and answers when it is done. Otherwise it tells the user why,
 * and rejects, so that no further page opens.
 */
export async function submit<D extends object, V extends object>(
  operation: TypedDocumentNode<D, V>,
  variables: V,
  { lookAt, refused = REFUSED, done, ...context }: Words,
): Promise<NonNullable<D[keyof D]>> {
  const options: SendOptions = { ...context, tellsSuccess: true };
  const sending = () => send(operation, ...([variables, options] as unknown as CallArgs<V, SendOptions>));
  return orTell(sending, { refused, unconfirmed: unconfirmed(lookAt), done });
}
