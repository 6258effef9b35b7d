import type { Action } from '@/core/layout';
import { type AnyRecord, readPath } from '@/core/records';
import { handleError, isOver } from '@/core/telemetry/errors';
import { NotSent, refusalIn } from '@/data/graphql/outcomes';
import { fieldOf, isFirstToFollow, send } from '@/data/graphql/send';
import type { OperationContext } from '@/data/graphql/tenant';
import { put } from '@/data/store/put';
import { followSent, requestSent } from '@/sdui/kit/followSent';
import { openAfter, requestTaken } from '@/sdui/kit/openAfter';
import { findMutation, findMutationWords } from '@/sdui/kit/registries';
import { repeated } from '@/sdui/kit/repeated';
import { tellFailure, tellLateOutcome } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';

type Outcome = { success: true; result: { data?: unknown } } | { success: false; error: unknown };

export interface MutationCall {
  /** The name under which a fragment registers the mutation. */
  Mutation?: string;
  variables?: AnyRecord;
  /** Called with the outcome. Only code can pass this, not a layout. */
  cb?: (outcome: Outcome) => void;
  /** Keeps the answer from the widgets that wait for one in the store. */
  skipSaving?: boolean;
  context?: OperationContext;
}

let forgetting: ReturnType<typeof setTimeout> | undefined;
/** Keeps the answer in the store for the widgets that wait for it. */
export function keepResult(mutationResult: unknown) {
  clearTimeout(forgetting);
  put('localState', { mutationResult });
  forgetting = setTimeout(() => put('localState', { mutationResult: {} }), 20_000);
}

/**
 * Submits what the user has entered or agreed to. It never rejects: a failure is told to `cb`, or without it to the
 * user.
 */
export const handleGlobalMutationCall: Action<unknown, MutationCall> = async (call) => {
  const { Mutation: name, variables = {}, cb, skipSaving, context = { tenant: 'CRYPTO' } } = call;
  const screen = thisScreen();
  const repetition = repeated([name, variables]);
  const words = findMutationWords(name);
  let outcome: Outcome;
  try {
    const document = findMutation(name);
    if (!document) throw new NotSent(`no mutation is named ${name}`);
    if (!(await repetition.isDue(screen))) return;
    const sent = send(document, variables, { ...context, mayBeEmpty: !words });
    if (!isFirstToFollow(sent)) return void (await Promise.allSettled([sent]));
    if (screen.isAskedFor) followSent(sent, screen, words?.sent ?? requestSent);
    const answer = await sent;
    const result = { data: { [fieldOf(document)]: answer } };
    const action = readPath(answer, 'callbackFn');
    const next = { action: String(action), params: { result, variables } };
    const goOn = () => repetition.follow(() => screen.callBack(next));
    if (action) return void openAfter(!refusalIn(answer) && requestTaken(answer), goOn);
    if (!skipSaving) keepResult(result);
    const refusal = !cb && refusalIn(answer);
    if (refusal) throw refusal;
    outcome = { success: true, result };
  } catch (error) {
    handleError(error);
    if (isOver(error)) return;
    if (cb) tellLateOutcome(error, words);
    else if (screen.isAskedFor) tellFailure(error, words);
    outcome = { success: false, error };
  }
  cb?.(outcome);
};
