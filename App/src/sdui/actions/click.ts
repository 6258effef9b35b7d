import { hasValue } from '@/core/entries';
import { textOf } from '@/core/expressions/values';
import type { Action, ActionParams } from '@/core/layout';
import { hapticFeedback } from '@/core/platform/haptics';
import { type AnyRecord, own } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { entries, removeEntries, setEntries } from '@/data/store/entries';
import { reportedValue, snapshot } from '@/sdui/kit/actionValues';
import { type CallbackRequest, handleCallBack } from '@/sdui/kit/callBack';
import { gated, type Sending, sentByCallBack } from '@/sdui/kit/gated';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { type ClickFetch, fetchForClick } from './clickFetch';
import { type ClickBlock, clickUpdates, isEarlierSelection } from './clickUpdates';

interface Click extends ClickBlock, Pick<ActionParams, 'eventDetails' | 'hapticReference'> {
  /** With "toggle", the reported value names one of the `options`, whose fields replace those of this record. */
  type?: string;
  options?: Readonly<Record<string, Click>>;
  dataFetchDetails?: ClickFetch;
  callback?: CallbackRequest & { condition?: AnyRecord | null };
}

function chosen(click: Click, reported: unknown): Click {
  const { type, options = {} } = click;
  if (type !== 'toggle') return click;
  const name = textOf(reported ?? '');
  return { ...click, ...(own(options, name.toLowerCase()) ?? own(options, name)) };
}

/** What a press chooses, and what it writes. */
function read({ params }: { params: Click }, event: unknown, before = snapshot()) {
  const reported = reportedValue(event);
  const click = chosen(params, reported);
  const { value = reported } = click;
  return { click, value, updates: () => clickUpdates(click, value, reported, before) };
}

/** Whether the entries of widgets have the values on which a callback depends. With null it never runs. */
function isMet({ condition = {} }: NonNullable<Click['callback']>, held = entries()): boolean {
  return (
    !!condition &&
    Object.entries(condition).every(([key, value]) => key.includes('_main') && hasValue(held[key], value))
  );
}

function sends(request: { params: Click }, event?: unknown): readonly Sending[] {
  const { click, value, updates } = read(request, event);
  const { callback, dataFetchDetails: fetch } = click;
  // on a covered page it does not run
  if (!thisScreen().isInFront()) return [];
  const sent = sentByCallBack(callback, value);
  if (!callback || !sent.length) return [];
  if (isMet(callback, { ...entries(), ...updates() })) return sent;
  // the answer may still meet the condition, so the press must have been meant
  return fetch?.query ? [{}] : [];
}

/**
 * Handles the press of a widget as its layout says: changes the component state, sends a query, runs another action.
 */
export const onComponentClick: Action<Click> = gated(sends, async (screen, request, event) => {
  const before = snapshot();
  const { click, value, updates } = read(request, event, before);
  if (click.hapticReference) hapticFeedback('soft');
  const updated = updates();
  removeEntries(Object.keys(entries()).filter((key) => isEarlierSelection(key, click)));
  setEntries(updated);

  const { dataFetchDetails: fetch, callback } = click;
  if (fetch?.query && !(await fetchForClick(fetch, before, screen))) return;
  if (callback?.action && screen.isInFront() && isMet(callback)) void handleCallBack(callback, value);
  logEvent(click.eventDetails);
});
