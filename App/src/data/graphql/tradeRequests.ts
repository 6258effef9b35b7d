import { ApolloLink } from '@apollo/client';
import { catchError, throwError } from 'rxjs';

/**
 * Calculations for what the user types in a trade form, by the input that each is for. Whoever starts one puts its
 * controller here, and aborts it when newer input makes it worthless.
 */
export const tradeRequests = new Map<string, AbortController>();

/** The input that a request belongs to, as its parameters tell. */
function keyOf({ params }: ApolloLink.Operation['variables']): string | undefined {
  if (!params || params.removeAbort) return undefined;
  const { abortIdentifier, depositCoinAmount, orderType } = params;
  if (abortIdentifier) return `${abortIdentifier}-${orderType ?? ''}`;
  return orderType ? `${String(depositCoinAmount?.value ?? '').replaceAll(',', '')}-${orderType}` : undefined;
}

/** Ties each calculation to its controller: an aborted one is not sent, or its answer is not waited for. */
export const abortTrades = new ApolloLink((operation, forward) => {
  const signal = tradeRequests.get(keyOf(operation.variables) ?? '')?.signal;
  if (!signal) return forward(operation);
  if (signal.aborted) return throwError(() => aborted(operation));
  operation.setContext({ fetchOptions: { signal } });
  return forward(operation).pipe(
    catchError((error) => {
      if (!signal.aborted) throw error;
      const { cache } = operation.client;
      cache.evict({ id: 'ROOT_QUERY', fieldName: operation.operationName });
      cache.gc();
      throw aborted(operation);
    }),
  );
});

const aborted = ({ operationName }: ApolloLink.Operation) =>
  Object.assign(new Error(`${operationName}: newer input came`), { name: 'AbortError' });
