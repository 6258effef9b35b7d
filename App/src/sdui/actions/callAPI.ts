import type { Action } from '@/core/layout';
import { type AnyRecord, isRecord, own } from '@/core/records';
import { Storage, type Stored } from '@/core/storage/storage';
import { setEntries } from '@/data/store/entries';
import { newEntries, snapshot } from '@/sdui/kit/actionValues';
import { gated, type Pressed, type Sending } from '@/sdui/kit/gated';
import { isMutation, mayChange } from '@/sdui/kit/layoutCall';
import { endWork, newest } from '@/sdui/kit/newest';
import { repeated } from '@/sdui/kit/repeated';
import type { ThisScreen } from '@/sdui/kit/thisScreen';
import { callQueries, type Queries } from './callQueries';

interface Call extends Queries {
  /** Entries of the component state, written first. */
  value?: unknown;
  /** Values to store on the device first. They may also count up or down. */
  storageKeyValue?: unknown;
  /** Milliseconds in which a newer call may still take this one's place. */
  debounceDuration?: number;
}

interface Typing {
  /** What the user has typed so far. */
  inputValue?: unknown;
}
type Request = Typing & { params: Call };

const isTyped = ({ inputValue, params }: Request) =>
  inputValue !== undefined || !!params.queries?.[0]?.variables?.abortIdentifier;
const typingOn = ({ key }: ThisScreen) => `typing ${key} `;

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

async function call({ params, inputValue }: Request, reported: unknown, screen: Pressed) {
  const { queries = [], value, storageKeyValue, debounceDuration } = params;
  if (isRecord(value)) setEntries(newEntries(value, snapshot()));
  if (isRecord(storageKeyValue)) keepOnDevice(storageKeyValue);

  const repetition = repeated(queries);
  const sending = { reported, before: snapshot(), screen, repeated: repetition };
  const isDue = (signal: AbortSignal) =>
    repetition.isDue(screen, debounceDuration).then((isDue) => isDue && !signal.aborted);

  if (isTyped({ params, inputValue })) {
    const field = queries[0]?.variables?.abortIdentifier ?? queries.map(({ name }) => name);
    await newest(`${typingOn(screen)}${field}`, async (signal) => {
      // a user who leaves needs no answer about typed text, but what they save is still sent
      if ((await isDue(signal)) && (screen.isInFront() || queries.some(isMutation)))
        await callQueries(params, { ...sending, signal });
    });
    return;
  }
  // a press that is sent is never taken back
  const press = `press ${screen.key} ${JSON.stringify(queries)}`;
  const mayWait = repetition.isAgain || debounceDuration;
  if (!mayWait || (await newest(press, isDue))) await callQueries(params, sending);
}

/** A layout need not say that a mutation is an order, so no mutation is sent by a press that was not meant. */
function sends(request: Request, _reported?: unknown): readonly Sending[] {
  const { queries = [], sent } = request.params;
  if (isTyped(request)) return [];
  const isOrder = !!sent?.look;
  return queries
    .filter(mayChange)
    .map((call) => ({ operation: call.name, isOrder, isRead: isOrder || isMutation(call) }));
}

/**
 * Lets a widget call the backend. What the user types is sent once they pause, and a newer text takes the place of the
 * older one, whose answer would be wrong by now.
 */
export const callAPI: Action<Call, Typing> = gated(sends, (screen, request, reported) => {
  if (request.params.queries?.length) return call(request, reported, screen);
  return request.inputValue !== undefined && endWork(typingOn(screen));
});
