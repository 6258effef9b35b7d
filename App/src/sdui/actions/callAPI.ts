import type { Action } from '@/core/layout';
import { type AnyRecord, isRecord, own } from '@/core/records';
import { Storage, type Stored } from '@/core/storage/storage';
import { setEntries } from '@/data/store/entries';
import { newEntries, snapshot } from '@/sdui/kit/actionValues';
import { endWork, newest } from '@/sdui/kit/newest';
import { repeated } from '@/sdui/kit/repeated';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { callQueries, isMutation, type Queries } from './callQueries';

interface Call extends Queries {
  /** Entries of the component state, written first. */
  value?: unknown;
  /** Values to store on the device first. They may also count up or down. */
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

/**
 * Lets a widget call the backend. What the user types is sent once they pause, and a newer text takes the place of the
 * older one, whose answer would be wrong by now.
 */
export const callAPI: Action<Call, { inputValue?: unknown }> = async ({ params, inputValue }, reported) => {
  const { queries = [], value, storageKeyValue, debounceDuration } = params;
  const screen = thisScreen();
  const typing = `typing ${screen.key} `;
  if (!queries.length) {
    if (inputValue !== undefined) endWork(typing);
    return;
  }
  if (isRecord(value)) setEntries(newEntries(value, snapshot()));
  if (isRecord(storageKeyValue)) keepOnDevice(storageKeyValue);

  const repetition = repeated(queries);
  const sending = { reported, before: snapshot(), screen, repeated: repetition };
  const field = queries[0]?.variables?.abortIdentifier;
  const isTyped = Boolean(field) || inputValue !== undefined;
  const isDue = async (signal: AbortSignal) =>
    (await repetition.isDue(screen, debounceDuration)) &&
    !signal.aborted &&
    // a user who leaves needs no answer about typed text, but what they save is still sent
    (screen.isInFront() || !isTyped || queries.some(isMutation));

  if (isTyped) {
    await newest(`${typing}${field ?? queries.map(({ name }) => name)}`, async (signal) => {
      if (await isDue(signal)) await callQueries(params, { ...sending, signal });
    });
    return;
  }
  // a press that is sent is never taken back
  const press = `press ${screen.key} ${JSON.stringify(queries)}`;
  const mayWait = repetition.isAgain || debounceDuration;
  if (!mayWait || (await newest(press, isDue))) await callQueries(params, sending);
};
