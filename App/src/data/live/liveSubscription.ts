import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useCallback, useEffectEvent } from 'react';
import { useWhileActive } from '@/core/react/focus';
import { mapRecord } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { handleError } from '@/core/telemetry/errors';
import { withoutNull } from '@/core/withoutNull';
import { client } from '@/data/graphql/client';
import type { OperationContext } from '@/data/graphql/tenant';

interface Subscription<Data, Variables> {
  document: TypedDocumentNode<Data, Variables>;
  /** Without variables the hook does not subscribe: leave them out while there is no user. */
  variables: Variables | undefined;
  context?: OperationContext;
  onData: (data: Data) => void;
  onError?: (error: unknown) => void;
}

/**
 * Follows a feed of the backend until the returned function is called. A feed that fails or ends begins again, after
 * longer and longer waits. Of several failures in a row only the first is reported.
 */
export function liveSubscription<Data, Variables extends OperationVariables>({
  document,
  variables,
  context,
  onData,
  onError = handleError,
}: Subscription<Data, Variables>): () => void {
  let failures = 0;
  let again: ReturnType<typeof setTimeout> | undefined;
  const options = {
    query: document,
    variables,
    // widgets that follow the same feed share it
    context: { ...context, queryDeduplication: true },
    fetchPolicy: 'no-cache',
  };
  const begin = () =>
    client.subscribe(options as ApolloClient.SubscribeOptions<Data, Variables>).subscribe({
      next: ({ data, error }) => {
        if (data) {
          failures = 0;
          // only here, because a widget that shares the feed may want it as it was sent
          void attempt(() => onData((context?.asSent ? data : mapRecord(data, withoutNull)) as Data));
        } else if (!failures) onError(error);
      },
      complete: () => {
        const wait = Math.min(1000 * 2 ** failures++, 60_000);
        again = setTimeout(() => {
          running = begin();
        }, wait);
      },
    });
  let running = begin();
  return () => {
    clearTimeout(again);
    running.unsubscribe();
  };
}

/** Follows a feed while the screen around the component is focused and the app in the foreground. */
export function useLiveSubscription<Data, Variables extends OperationVariables>(
  subscription: Subscription<Data, Variables>,
): void {
  const { document, variables, context } = subscription;
  const onData = useEffectEvent(subscription.onData);
  const onError = useEffectEvent(subscription.onError ?? handleError);
  // equal variables are the same feed, even when they were made anew
  const asked = variables && JSON.stringify({ variables, context });
  useWhileActive(
    useCallback(() => {
      if (!asked) return undefined;
      return liveSubscription({ document, ...JSON.parse(asked), onData, onError });
    }, [document, asked]),
  );
}
