import { singleFlight } from '@/core/async';
import type { ActionDescriptor } from '@/core/layout';
import { type AnyRecord, readPath } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';
import { logEvent } from '@/core/telemetry/log';
import { client } from '@/data/graphql/client';
import type { OperationContext } from '@/data/graphql/tenant';
import { updateMutationResult } from '@/data/store/localState';
import { store } from '@/data/store/store';
import { findMutation } from '@/sdui/kit/registries';
import { thisScreen } from '@/sdui/kit/thisScreen';

type Outcome = { success: true; result: { data?: unknown } } | { success: false; error: unknown };

export interface MutationCall extends Pick<ActionDescriptor, 'params'> {
  /** The name under which a fragment has it. */
  Mutation?: string;
  variables?: AnyRecord;
  /** Told what came of it. Code gives it; layouts cannot. */
  cb?: (outcome: Outcome) => void;
  /** Keeps the answer from the widgets that wait for one in the store. */
  skipSaving?: boolean;
  context?: OperationContext;
}

async function send(name: string, { variables = {}, context = { tenant: 'CRYPTO' } }: MutationCall) {
  const document = findMutation(name);
  if (!document) throw new Error(`no mutation is named ${name}`);
  const { data } = await client.mutate({ mutation: document, variables, context, fetchPolicy: 'no-cache' });
  return { data };
}

async function submit(call: MutationCall): Promise<void> {
  const { Mutation: name = '', variables, cb, skipSaving, params } = call;
  logEvent(params?.eventDetails);
  const screen = thisScreen();
  let outcome: Outcome;
  try {
    const result = await send(name, call);
    const action = readPath(result, `data.${name}.callbackFn`);
    if (action) return screen.callBack({ action: String(action), params: { result, variables } });
    if (!skipSaving) store.dispatch(updateMutationResult(result));
    outcome = { success: true, result };
  } catch (error) {
    handleError(error);
    outcome = { success: false, error };
  }
  cb?.(outcome);
}

/** Submits what the user has entered or agreed to. Never rejects: `cb` hears of a failure. */
export const handleGlobalMutationCall = (call: MutationCall): Promise<void> =>
  singleFlight(['mutation', call.Mutation, call.variables], () => submit(call));
