import { awaited } from '@/core/async';
import type { Told } from '@/core/layout';
import type { Get } from '@/core/react/tracked';
import { type AnyRecord, isRecord } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { isOver } from '@/core/telemetry/errors';
import { Refused, refusalIn, SendError } from '@/data/graphql/outcomes';
import { isFirstToFollow } from '@/data/graphql/send';
import { entriesAt, isPress, reportedValue, snapshot } from '@/sdui/kit/actionValues';
import type { CallbackRequest } from '@/sdui/kit/callBack';
import { followSent, requestSent } from '@/sdui/kit/followSent';
import { type LayoutCall, sendLayoutCall } from '@/sdui/kit/layoutCall';
import { openAfter, requestTaken } from '@/sdui/kit/openAfter';
import type { Repeated } from '@/sdui/kit/repeated';
import { tellEnd, tellFailure, tellLateOutcome } from '@/sdui/kit/tellFailure';
import type { ThisScreen } from '@/sdui/kit/thisScreen';

interface Query extends Omit<LayoutCall, 'params' | 'signal'> {
  variables?: AnyRecord;
}
export interface Queries {
  queries?: readonly Query[];
  /** Actions by the outcome; both get the same parameters. */
  callBack?: { success?: string; failure?: string; callbackParams?: AnyRecord };
  /** What the user reads if they load the app again before a mutation is answered. */
  sent?: Partial<Told>;
}

/** The press that the queries belong to, and its screen. */
interface Sending {
  reported: unknown;
  /** The component state of the press. */
  before: Get;
  screen: ThisScreen;
  repeated: Repeated;
  /** For typed text, of which only the newest counts. */
  signal?: AbortSignal;
}

export const isMutation = ({ type }: Query) => type === 'mutation';

function paramsOf(query: Query, reported: unknown, get: Get): AnyRecord {
  const variables = query.variables ?? {};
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
function nextIn(answer: unknown): CallbackRequest | undefined {
  const next = isRecord(answer) ? (answer.callback ?? answer.callBack) : undefined;
  return isRecord(next) ? ({ action: next.functionName, params: next.callbackParams } as object) : undefined;
}

/**
 * Sends one query after another, and does what each answer asks for. The second press of a double press gets no
 * results: the first one does the rest.
 */
async function sendAll({ queries = [], sent }: Queries, sending: Sending) {
  const { reported, before, screen, repeated, signal } = sending;
  // a page that has closed has removed its entries
  const get = screen.isOpen() ? snapshot() : before;
  const results: unknown[] = [];
  let isDropped = false;
  for (const query of queries) {
    const { variables, ...call } = query;
    const outcome = sendLayoutCall({ ...call, params: paramsOf(query, reported, get), signal });
    // for typed text the newest call counts, for a double press the first one
    if (!signal && !isFirstToFollow(outcome)) {
      await Promise.allSettled([outcome]);
      return undefined;
    }
    if (!signal && isMutation(query) && screen.isAskedFor)
      followSent(outcome, screen, { ...requestSent, ...sent });
    const answer = await awaited(outcome);
    if (signal?.aborted) throw new Error(`${query.name}: newer input came`);
    const refusal = isMutation(query) && refusalIn(answer);
    const next = nextIn(answer);
    const goOn = () => repeated.follow(() => screen.callBack(next ?? {}, reportedValue(reported)));
    const isLed = next && openAfter(isMutation(query) && !refusal && requestTaken(answer), goOn);
    if (refusal) throw refusal;
    if (next?.action) isDropped = !isLed;
    results.push(answer);
  }
  return { results, isDropped };
}

/**
 * Tells a user who has pressed a button that their request was taken, if nothing else does: the answer is empty, or they
 * have left, so that the page about it does not open. They would press again.
 */
function tellTaken({ sent }: Queries, { reported, screen }: Sending, answer: unknown, isDropped: boolean) {
  const isUntold = screen.isInFront() ? answer == null : isDropped;
  if (!isUntold || !isPress(reported) || !screen.isAskedFor) return;
  const { title, words } = { ...requestTaken(answer), ...sent };
  tellEnd('pending', `${title}. ${words}`);
}

/** Sends the queries, and runs the action for their outcome. A failed mutation is also told to the user. */
export async function callQueries(call: Queries, sending: Sending): Promise<void> {
  const { queries = [], callBack = {} } = call;
  const { success, failure, callbackParams } = callBack;
  const { reported, screen, repeated, signal } = sending;
  const run = (action: string | undefined, more: AnyRecord, value?: unknown) =>
    repeated.follow(() => screen.callBack({ action, params: { ...callbackParams, ...more } }, value));
  try {
    const outcome = await sendAll(call, sending);
    if (!outcome) return;
    const { results, isDropped } = outcome;
    const answer = results.at(-1);
    const isChange = queries.some(isMutation);
    const isFollowed = openAfter(isChange && requestTaken(answer), () =>
      run(success, { results }, reportedValue(reported)),
    );
    if (isChange && !isFollowed) tellTaken(call, sending, answer, isDropped || !!success);
  } catch (error) {
    if (signal?.aborted || isOver(error)) return;
    const isTold = run(failure, { queries });
    if (screen.isAskedFor && queries.some(isMutation) && error instanceof SendError) {
      if (isTold || (error instanceof Refused && nextIn(error.answer))) tellLateOutcome(error);
      else tellFailure(error);
    }
    throw error;
  }
}
