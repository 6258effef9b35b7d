import type { Action } from '@/core/layout';
import { type AnyRecord, readPath } from '@/core/records';
import { fieldOf } from '@/data/catalogue/operation';
import { NotSent, Refused } from '@/data/graphql/outcomes';
import { send } from '@/data/graphql/send';
import type { OperationContext } from '@/data/graphql/tenant';
import { put } from '@/data/store/put';
import { carryOut } from '@/sdui/kit/carryOut';
import { requestSent } from '@/sdui/kit/followSent';
import { gated } from '@/sdui/kit/gated';
import { requestTaken } from '@/sdui/kit/openAfter';
import { findMutation, findMutationWords } from '@/sdui/kit/registries';
import { repeated } from '@/sdui/kit/repeated';
import { tellFailure, tellLateOutcome } from '@/sdui/kit/tellFailure';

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

/** Submits what the user has entered or agreed to. A failure is told to `cb`, or without it to the user. */
export const handleGlobalMutationCall: Action<unknown, MutationCall> = gated(
  // of these mutations, those that place an order have words for it
  ({ Mutation }) => (findMutationWords(Mutation)?.sent ? [{ isOrder: true }] : []),
  async (screen, call) => {
    const { Mutation: name = '', variables = {}, cb, skipSaving, context = { tenant: 'CRYPTO' } } = call;
    const document = findMutation(name);
    const words = findMutationWords(name);
    const repetition = repeated([name, variables]);
    if (!(await repetition.isDue(screen))) return;
    /** Hands the answer on, also one that refuses. False if nobody takes it who would tell the user. */
    const take = (answer: unknown) => {
      const result = { data: document && { [fieldOf(document)]: answer } };
      const action = readPath(answer, 'callbackFn');
      if (action) {
        repetition.follow(() => screen.callBack({ action: String(action), params: { result, variables } }));
        return true;
      }
      if (!skipSaving) keepResult(result);
      cb?.({ success: true, result });
      return !!cb;
    };
    await carryOut(screen, {
      operation: name,
      send: () =>
        document
          ? send(document, variables, { ...context, mayBeEmpty: !words })
          : Promise.reject(new NotSent(`no mutation is named ${name}`)),
      sent: words?.sent ?? requestSent,
      done: requestTaken,
      next: (answer) => void take(answer),
      failed(error) {
        const answer = error instanceof Refused ? error.answer : {};
        const isAnswered = Object.keys(answer).length > 0;
        if (isAnswered && take(answer)) return;
        if (cb) tellLateOutcome(error, words);
        else if (screen.isAskedFor) tellFailure(error, words);
        if (!isAnswered) cb?.({ success: false, error });
      },
    });
  },
);
