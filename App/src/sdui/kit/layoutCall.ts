import { singleFlight } from '@/core/async';
import type { AnyRecord } from '@/core/records';
import { layoutOperation } from '@/data/catalogue/layoutOperation';
import { client } from '@/data/graphql/client';
import type { OperationContext } from '@/data/graphql/tenant';
import { store } from '@/data/store/store';

export interface LayoutCall {
  name: string;
  /** "mutation", or else a query. */
  type?: string;
  params?: AnyRecord;
  context?: OperationContext;
  /** "cache-first" takes an answer that the client holds. With any other the backend is asked. */
  fetchPolicy?: string;
  /** Gives up a query. A mutation is never cut off: nobody would know whether it was carried out. */
  signal?: AbortSignal;
}

async function mutate(name: string, params: AnyRecord, context: OperationContext) {
  const { data } = await client.mutate({
    mutation: layoutOperation('mutation', name),
    variables: { params },
    context,
    fetchPolicy: 'no-cache',
  });
  return data?.[name];
}

/** Sends the operation that a layout names, and answers with what stands under its name. */
export async function sendLayoutCall({
  name,
  type,
  signal,
  fetchPolicy,
  ...call
}: LayoutCall): Promise<unknown> {
  const { ieAccessToken, ieUserID, ieAppId } = store.getState().authReducer;
  const params = { ...call.params, ieAccessToken, ieUserID, ieAppId };
  const context = { tenant: 'SUPER_APP', ...call.context };
  if (type === 'mutation') return singleFlight(['call', name, params], () => mutate(name, params, context));
  const { data } = await client.query({
    query: layoutOperation('query', name),
    variables: { params },
    // a request that may be given up is shared with nobody
    context: signal ? { ...context, fetchOptions: { signal }, queryDeduplication: false } : context,
    fetchPolicy: fetchPolicy === 'cache-first' ? fetchPolicy : 'no-cache',
  });
  return data?.[name];
}
