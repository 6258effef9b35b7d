import type { AnyRecord } from '@/core/records';
import { layoutOperation, onlyReads } from '@/data/catalogue/layoutOperation';
import { ask } from '@/data/graphql/ask';
import { send } from '@/data/graphql/send';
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
  /** It moves money: only an answer with something in it tells that this was done. */
  isOrder?: boolean;
}

export const isMutation = ({ type }: LayoutCall) => type === 'mutation';
/** Whether it may change something. Some of the backend's queries do, too, but none that may be given up. */
export const mayChange = (call: LayoutCall) => isMutation(call) || !(call.signal || onlyReads(call.name));
/** What several calls are for. Those before it prepare that, and may be answered with nothing. */
export const mainOf = <T extends LayoutCall>(calls: readonly T[]) =>
  calls.findLast(isMutation) ?? calls.findLast(mayChange);

/**
 * Sends the operation that a layout names, and answers with the value of its one field. An operation that may change
 * something goes through `send`. A query with a `signal` may be given up, so it must only read.
 */
export function sendLayoutCall(layoutCall: LayoutCall): Promise<unknown> {
  const { name, type: _, signal, fetchPolicy, isOrder, ...call } = layoutCall;
  const operation = layoutOperation(isMutation(layoutCall) ? 'mutation' : 'query', name);
  const { ieAccessToken, ieUserID, ieAppId } = store.getState().authReducer;
  const variables = { params: { ...call.params, ieAccessToken, ieUserID, ieAppId } };
  const context = { tenant: 'SUPER_APP', ...call.context };
  if (mayChange(layoutCall)) return send(operation, variables, { ...context, mayBeEmpty: !isOrder });
  return ask(operation, variables, { ...context, signal, isCached: fetchPolicy === 'cache-first' });
}
