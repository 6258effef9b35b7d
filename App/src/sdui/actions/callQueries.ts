import { awaited } from '@/core/async';
import type { Told } from '@/core/layout';
import type { Get } from '@/core/react/tracked';
import { type AnyRecord, isRecord } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { Refused, SendError } from '@/data/graphql/outcomes';
import { entriesAt, isPress, reportedValue, snapshot } from '@/sdui/kit/actionValues';
import type { CallbackRequest } from '@/sdui/kit/callBack';
import { carryOut } from '@/sdui/kit/carryOut';
import { requestSent } from '@/sdui/kit/followSent';
import type { Pressed } from '@/sdui/kit/gated';
import { type LayoutCall, mainOf, mayChange, sendLayoutCall } from '@/sdui/kit/layoutCall';
import { requestTaken } from '@/sdui/kit/openAfter';
import type { Repeated } from '@/sdui/kit/repeated';
import { tellFailure, tellLateOutcome } from '@/sdui/kit/tellFailure';

interface Query extends Omit<LayoutCall, 'params' | 'signal'> {
  variables?: AnyRecord;
}
export interface Queries {
  queries?: readonly Query[];
  /** Actions by the outcome; both get the same parameters. */
  callBack?: { success?: string; failure?: string; callbackParams?: AnyRecord };
  /** What the user reads before they send more, while nobody knows how this has ended. An order has a page to look at. */
  sent?: Partial<Told>;
}

/** The press that the queries belong to, and its screen. */
interface Sending {
  reported: unknown;
  /** The component state of the press. */
  before: Get;
  screen: Pressed;
  repeated: Repeated;
  /** For typed text, of which only the newest counts. */
  signal?: AbortSignal;
}

function paramsOf(variables: AnyRecord = {}, reported: unknown, get: Get): AnyRecord {
  const { identifiers, storageKeyIdentifiers } = variables;
  const stored: readonly string[] = Array.isArray(storageKeyIdentifiers) ? storageKeyIdentifiers : [];
  return {
    ...variables,
    ...entriesAt(identifiers, get),
    ...Object.fromEntries(stored.map((key) => [key, Storage.getItem(key)])),
    checkedParamValue: typeof reported === 'string' || typeof reported === 'number' ? reported : '',
    paramValue: isPress(reported) ? {} : reported,
  };
}

/** What an answer asks to be done next. */
function nextIn(answer: unknown): CallbackRequest {
  const next = isRecord(answer) ? (answer.callback ?? answer.callBack) : undefined;
  return isRecord(next) ? ({ action: next.functionName, params: next.callbackParams } as object) : {};
}

const isEmpty = (answer: unknown) => answer == null || (isRecord(answer) && !Object.keys(answer).length);

/** Sends one query after another, and does what each answer asks for. Then runs the action for their outcome. */
export async function callQueries({ queries = [], callBack = {}, sent }: Queries, sending: Sending) {
  const { reported, before, screen, repeated, signal } = sending;
  // a page that has closed has removed its entries
  const get = screen.isOpen() ? snapshot() : before;
  const value = reportedValue(reported);
  /** Answers whether the user sees what is asked for, or nothing if nothing is. */
  const run = (next: CallbackRequest, value?: unknown) => {
    const isInFront = screen.isInFront();
    const hasRun = repeated.follow(() => screen.callBack(next, value));
    if (next.action) return hasRun;
    return next.params?.stateUpdates ? isInFront : undefined;
  };
  const end = (action: string | undefined, more: AnyRecord, value?: unknown) =>
    run({ action, params: { ...callBack.callbackParams, ...more } }, value);

  const results: unknown[] = [];
  const main = mainOf(queries);
  for (const query of queries) {
    const { variables, ...call } = query;
    const isChange = mayChange({ ...call, signal });
    const goesOn = await carryOut(screen, {
      operation: call.name,
      send() {
        const answer = sendLayoutCall({
          ...call,
          params: paramsOf(variables, reported, get),
          signal,
          isOrder: query === main && !!sent?.look,
        });
        return signal ? awaited(answer) : answer;
      },
      signal,
      sent: isChange ? { ...requestSent, ...sent } : undefined,
      done: (answer) => (isChange ? { ...requestTaken(answer), ...sent } : undefined),
      next(answer) {
        results.push(answer);
        const led = [run(nextIn(answer), value)];
        if (results.length < queries.length) return true;
        led.push(end(callBack.success, { results }, value));
        if (led.includes(true) || !isPress(reported)) return true;
        // a press that has changed nothing before the user's eyes would be repeated
        return !(led.includes(false) || sent?.look || isEmpty(answer));
      },
      failed(error) {
        const answer = error instanceof Refused ? error.answer : undefined;
        const isTold = [run(nextIn(answer), value), end(callBack.failure, { queries })].includes(true);
        if (!(error instanceof SendError) || !screen.isAskedFor) return;
        if (isTold) tellLateOutcome(error);
        else tellFailure(error);
      },
    });
    if (!goesOn) return;
  }
}
