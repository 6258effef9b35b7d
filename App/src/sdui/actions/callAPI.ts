import { awaited } from '@/core/async';
import type { Action } from '@/core/layout';
import type { Get } from '@/core/react/tracked';
import { type AnyRecord, isRecord, own } from '@/core/records';
import { Storage, type Stored } from '@/core/storage/storage';
import { isOver } from '@/core/telemetry/errors';
import { forThisUser } from '@/data/graphql/ask';
import { Refused, refusalIn, SendError } from '@/data/graphql/outcomes';
import { isFirstToFollow } from '@/data/graphql/send';
import { setEntries } from '@/data/store/entries';
import { entriesAt, isPress, newEntries, reportedValue, snapshot } from '@/sdui/kit/actionValues';
import { leadOn, requestTaken } from '@/sdui/kit/done';
import { type LayoutCall, sendLayoutCall } from '@/sdui/kit/layoutCall';
import { endWork, newest } from '@/sdui/kit/newest';
import { comingFrom, origin } from '@/sdui/kit/origin';
import { tellFailure, tellLateOutcome } from '@/sdui/kit/tellFailure';
import { pauseOn, type ThisScreen, thisScreen } from '@/sdui/kit/thisScreen';

interface Query extends Omit<LayoutCall, 'params' | 'signal'> {
  variables?: AnyRecord;
}
interface Call {
  queries?: readonly Query[];
  /** Actions by the outcome; both get the same parameters. */
  callBack?: { success?: string; failure?: string; callbackParams?: AnyRecord };
  /** Entries of the component state, written first. */
  value?: unknown;
  /** The same for values that stay on the device, which may also count up or down. */
  storageKeyValue?: unknown;
  /** Milliseconds in which a newer call may still take this one's place. */
  debounceDuration?: number;
}

/**
 * Milliseconds before a call is repeated because its own answer asks for it: a layout may wait for something in this
 * way.
 */
const AGAIN = 5000;

const steps = { increment: 1, decrement: -1 };

function keepOnDevice(values: AnyRecord) {
  for (const [key, value] of Object.entries(values)) {
    if (!isRecord(value)) Storage.setItem(key, value as Stored);
    else if (own(steps, value.type)) {
      const count = Number(Storage.getItem<number>(key));
      Storage.setItem(key, count ? count + own(steps, value.type)! : (value.defaultValue as Stored));
    }
  }
}

const isMutation = ({ type }: Query) => type === 'mutation';

/** What an answer asks to be done next. */
function nextIn(answer: unknown) {
  const next = isRecord(answer) ? (answer.callback ?? answer.callBack) : undefined;
  return isRecord(next) ? next : undefined;
}

/**
 * Sends one query after another, and does what each answer asks for. The second press of a double press gets no
 * results: the first one does the rest.
 */
async function sendAll(
  queries: readonly Query[],
  reported: unknown,
  get: Get,
  screen: ThisScreen,
  signal?: AbortSignal,
) {
  const results: unknown[] = [];
  for (const { variables = {}, ...query } of queries) {
    const { identifiers, storageKeyIdentifiers } = variables;
    const stored: readonly string[] = Array.isArray(storageKeyIdentifiers) ? storageKeyIdentifiers : [];
    const params = {
      ...variables,
      ...entriesAt(identifiers, get),
      ...Object.fromEntries(stored.map((key) => [key, Storage.getItem(key)])),
      checkedParamValue: typeof reported === 'string' || typeof reported === 'number' ? reported : '',
      paramValue: isPress(reported) ? {} : reported,
    };
    const outcome = sendLayoutCall({ ...query, params, signal });
    // for typed text the newest call counts, for a double press the first one
    if (!signal && !isFirstToFollow(outcome)) {
      await Promise.allSettled([outcome]);
      return undefined;
    }
    const answer = await awaited(outcome);
    if (signal?.aborted) throw new Error(`${query.name}: newer input came`);
    const refusal = isMutation(query) && refusalIn(answer);
    const next = nextIn(answer);
    const goOn = () =>
      screen.callBack(
        { action: next?.functionName, params: next?.callbackParams } as AnyRecord,
        reportedValue(reported),
      );
    if (next) leadOn(isMutation(query) && !refusal && requestTaken(answer), goOn);
    if (refusal) throw refusal;
    results.push(answer);
  }
  return results;
}

/**
 * Lets a widget call the backend. What the user types is sent once they pause, and a newer text takes the place of the
 * older one, whose answer would be wrong by now.
 */
export const callAPI: Action<Call, { inputValue?: unknown }> = async ({ params, inputValue }, reported) => {
  const { queries = [], callBack = {}, value, storageKeyValue, debounceDuration } = params;
  const { calls = [] } = origin();
  const call = JSON.stringify(queries);
  const isAgain = calls.includes(call);
  const pause = isAgain ? Math.max(AGAIN, debounceDuration ?? 0) : debounceDuration;
  const here = thisScreen();
  const screen: ThisScreen = {
    ...here,
    callBack: (...next) =>
      comingFrom({ calls: isAgain ? calls : [...calls, call] }, () => here.callBack(...next)),
  };
  const typing = `typing ${screen.key} `;
  if (!queries.length) {
    if (inputValue !== undefined) endWork(typing);
    return;
  }
  if (isRecord(value)) setEntries(newEntries(value, snapshot()));
  if (isRecord(storageKeyValue)) keepOnDevice(storageKeyValue);

  const before = snapshot();
  const carryOut = async (signal?: AbortSignal) => {
    const { success, failure, callbackParams } = callBack;
    try {
      // a page that has closed has removed its entries
      const get = screen.isOpen() ? snapshot() : before;
      const results = await sendAll(queries, reported, get, screen, signal);
      if (!results) return;
      leadOn(queries.some(isMutation) && requestTaken(results.at(-1)), () =>
        screen.callBack({ action: success, params: { ...callbackParams, results } }, reportedValue(reported)),
      );
    } catch (error) {
      if (signal?.aborted || isOver(error)) return;
      const isTold = screen.callBack({ action: failure, params: { ...callbackParams, queries } });
      if (screen.isAskedFor && queries.some(isMutation) && error instanceof SendError) {
        if (isTold || (error instanceof Refused && nextIn(error.answer))) tellLateOutcome(error);
        else tellFailure(error);
      }
      throw error;
    }
  };
  const field = queries[0]?.variables?.abortIdentifier;
  const isTyped = Boolean(field) || inputValue !== undefined;
  const isStillWanted = async (signal: AbortSignal) => {
    if (pause) await forThisUser()(pauseOn(screen, pause));
    if (isAgain && !screen.isOpen()) return false;
    // a user who leaves needs no answer about typed text, but what they save is still sent
    return !signal.aborted && (screen.isInFront() || !isTyped || queries.some(isMutation));
  };

  if (isTyped) {
    await newest(`${typing}${field ?? queries.map(({ name }) => name)}`, async (signal) => {
      if (await isStillWanted(signal)) await carryOut(signal);
    });
    return;
  }
  // a press that is sent is never taken back
  const press = `press ${screen.key} ${call}`;
  if (!pause || (await newest(press, isStillWanted))) await carryOut();
};
