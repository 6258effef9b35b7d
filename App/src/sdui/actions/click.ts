import { textOf } from '@/core/expressions/values';
import type { ActionDescriptor, ActionParams } from '@/core/layout';
import { hapticFeedback } from '@/core/platform/haptics';
import { type AnyRecord, own } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { reportedValue, snapshot } from '@/sdui/kit/actionValues';
import {
  type CallbackRequest,
  componentState,
  handleConditionalCallBack,
  modifyLocalState,
} from '@/sdui/kit/componentState';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { type ClickFetch, fetchForClick } from './clickFetch';
import { type ClickBlock, clickUpdates, isEarlierSelection } from './clickUpdates';

interface Click extends ClickBlock, Pick<ActionParams, 'eventDetails' | 'hapticReference'> {
  /** "toggle" lays the option that the reported value names over the rest. */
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

/** The press of a widget whose layout says all that it does: to the state, by a query, by another action. */
export async function onComponentClick({ params = {} }: ActionDescriptor, event?: unknown) {
  const reported = reportedValue(event);
  const click = chosen(params as Click, reported);
  if (click.hapticReference) hapticFeedback('soft');

  const value = click.value === undefined ? reported : click.value;
  const screen = thisScreen();
  const before = snapshot();
  const kept = Object.entries(componentState()).filter(([key]) => !isEarlierSelection(key, click));
  modifyLocalState({ ...Object.fromEntries(kept), ...clickUpdates(click, value, reported, before) });

  const { dataFetchDetails: fetch, callback } = click;
  if (fetch?.query && !(await fetchForClick(fetch, before, screen))) return;
  if (callback?.action && screen.isInFront())
    handleConditionalCallBack({ ...callback, componentValue: value });
  logEvent(click.eventDetails);
}
