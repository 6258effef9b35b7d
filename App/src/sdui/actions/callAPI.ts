import { sleep } from '@/core/async';
import type { ActionDescriptor } from '@/core/layout';
import { type AnyRecord, isRecord, own } from '@/core/records';
import { Storage, type Stored } from '@/core/storage/storage';
import { logEvent } from '@/core/telemetry/log';
import { entriesAt, isPress, newEntries, reportedValue, snapshot } from '@/sdui/kit/actionValues';
import { modifyMultipleLocalState } from '@/sdui/kit/componentState';
import { type LayoutCall, sendLayoutCall } from '@/sdui/kit/layoutCall';
import { endWork, newest } from '@/sdui/kit/newest';
import { type ThisScreen, thisScreen } from '@/sdui/kit/thisScreen';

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

/** Sends one query after another, and does what each answer asks for. */
async function sendAll(
  queries: readonly Query[],
  reported: unknown,
  screen: ThisScreen,
  signal?: AbortSignal,
) {
  const get = snapshot();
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
    const answer = await sendLayoutCall({ ...query, params, signal });
    if (signal?.aborted) throw new Error(`${query.name}: newer input came`);
    const next = isRecord(answer) ? (answer.callback ?? answer.callBack) : undefined;
    if (isRecord(next))
      screen.callBack(
        { action: next.functionName, params: next.callbackParams } as AnyRecord,
        reportedValue(reported),
      );
    results.push(answer);
  }
  return results;
}

/**
 * Lets a widget call the backend. What the user types is sent once he pauses, and a newer text takes the place of
 * the older one, whose answer would be wrong by now.
 */
export async function callAPI({ params = {}, inputValue }: ActionDescriptor, reported?: unknown) {
  const { queries = [], callBack = {}, value, storageKeyValue, debounceDuration } = params as Call;
  const screen = thisScreen();
  logEvent(params.eventDetails);
  const typing = `typing ${screen.key} `;
  if (!queries.length) {
    if (inputValue !== undefined) endWork(typing);
    return;
  }
  if (isRecord(value)) modifyMultipleLocalState(newEntries(value, snapshot()));
  if (isRecord(storageKeyValue)) keepOnDevice(storageKeyValue);

  const carryOut = async (signal?: AbortSignal) => {
    const { success, failure, callbackParams } = callBack;
    try {
      const results = await sendAll(queries, reported, screen, signal);
      screen.callBack({ action: success, params: { ...callbackParams, results } }, reportedValue(reported));
    } catch (error) {
      if (signal?.aborted) return;
      screen.callBack({ action: failure, params: { ...callbackParams, queries } });
      throw error;
    }
  };
  const isStillWanted = async (signal: AbortSignal) => {
    if (debounceDuration) await sleep(debounceDuration);
    return !signal.aborted && screen.isInFront();
  };

  const field = queries[0]?.variables?.abortIdentifier;
  if (field || inputValue !== undefined) {
    await newest(`${typing}${field ?? queries.map(({ name }) => name)}`, async (signal) => {
      if (await isStillWanted(signal)) await carryOut(signal);
    });
    return;
  }
  // a press that is sent is never taken back
  const press = `press ${screen.key} ${JSON.stringify(queries)}`;
  if (!debounceDuration || (await newest(press, isStillWanted))) await carryOut();
}
