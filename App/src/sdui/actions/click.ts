import { hasValue } from '@/core/entries';
import { textOf } from '@/core/expressions/values';
import type { Action, ActionParams } from '@/core/layout';
import { hapticFeedback } from '@/core/platform/haptics';
import { type AnyRecord, isRecord, own } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { entries, removeEntries, setEntries } from '@/data/store/entries';
import { reportedValue, snapshot } from '@/sdui/kit/actionValues';
import { type CallbackRequest, handleCallBack } from '@/sdui/kit/callBack';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { type ClickFetch, fetchForClick } from './clickFetch';
import { type ClickBlock, clickUpdates, isEarlierSelection } from './clickUpdates';

interface Click extends ClickBlock, Pick<ActionParams, 'eventDetails' | 'hapticReference'> {
  /** With "toggle", the reported value names one of the `options`, whose fields replace those of this record. */
  type?: string;
  options?: Readonly<Record<string, Click>>;
  dataFetchDetails?: ClickFetch;
  callback?: CallbackRequest & { condition?: AnyRecord };
}

function chosen(click: Click, reported: unknown): Click {
  const { type, options = {} } = click;
  if (type !== 'toggle') return click;
  const name = textOf(reported ?? '');
  return { ...click, ...(own(options, name.toLowerCase()) ?? own(options, name)) };
}

/** Whether the entries of widgets have the values on which a callback depends. An empty condition never holds. */
function isMet(callback: NonNullable<Click['callback']>): boolean {
  const { condition } = { condition: {}, ...callback };
  const held = entries();
  return (
    isRecord(condition) &&
    Object.entries(condition).every(([key, value]) => key.includes('_main') && hasValue(held[key], value))
  );
}

/**
 * Handles the press of a widget as its layout says: changes the component state, sends a query, runs another action.
 */
export const onComponentClick: Action<Click> = async ({ params }, event) => {
  const reported = reportedValue(event);
  const click = chosen(params, reported);
  if (click.hapticReference) hapticFeedback('soft');

  const value = Object.hasOwn(click, 'value') ? click.value : reported;
  const screen = thisScreen();
  const before = snapshot();
  const updates = clickUpdates(click, value, reported, before);
  removeEntries(Object.keys(entries()).filter((key) => isEarlierSelection(key, click)));
  setEntries(updates);

  const { dataFetchDetails: fetch, callback } = click;
  if (fetch?.query && !(await fetchForClick(fetch, before, screen))) return;
  if (callback?.action && screen.isInFront() && isMet(callback)) void handleCallBack(callback, value);
  logEvent(click.eventDetails);
};
