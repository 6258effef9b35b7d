import { entryAt, entryValue } from '@/core/entries';
import type { ActionDescriptor, EventDetails } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { logEvent } from '@/core/telemetry/log';
import { reportedValue } from '@/sdui/kit/actionValues';
import {
  componentState,
  currentState,
  modifyMultipleLocalState,
  updateLocalState,
} from '@/sdui/kit/componentState';
import { findChange } from '@/sdui/kit/registries';

interface Update {
  eventDetails?: EventDetails;
  /** The entry that takes the reported value, if any does. */
  stateKey?: string;
  useCallbackValue?: boolean;
  /** Entries with their new values. */
  identifiers?: AnyRecord;
}

export function updateComponentState(descriptor: ActionDescriptor, reported?: unknown) {
  const { eventDetails, stateKey, useCallbackValue, identifiers } = descriptor as Update;
  logEvent(eventDetails);
  modifyMultipleLocalState({
    ...(useCallbackValue && stateKey && { [stateKey]: reportedValue(reported) }),
    ...identifiers,
  });
}

/** For widgets that report an entry together with its new value. The key may be a path of the store. */
export function updateComponentStateKeyValue(_: ActionDescriptor, reported?: unknown) {
  const { key, value } = (reported ?? {}) as { key?: string; value?: unknown };
  if (key) updateLocalState(key.slice(key.lastIndexOf('.') + 1), value);
}

interface Group {
  /** "GROUP_CHECK": one ticked child is enough. "CONDITIONAL": all must be, where the condition holds. */
  action?: string;
  groupParentIds?: readonly string[];
  groupChildrenIds?: readonly string[];
  condition?: { id?: string; value?: unknown; onFailureValue?: unknown };
}

/** Keeps the boxes that stand for a group in step with the boxes of the group. */
export function postFormControlChange(descriptor: ActionDescriptor) {
  const { action, groupParentIds = [], groupChildrenIds = [], condition = {} } = descriptor as Group;
  const isTicked = (key: string) => !!entryValue(componentState()[key]);
  let result: unknown;
  if (action === 'GROUP_CHECK') result = groupChildrenIds.some(isTicked);
  else if (action !== 'CONDITIONAL') return;
  else if (entryAt(currentState, condition.id) !== condition.value) result = condition.onFailureValue;
  else result = groupChildrenIds.every(isTicked);
  modifyMultipleLocalState(Object.fromEntries(groupParentIds.map((key) => [key, result])));
}

export function toggleBoolean({ params = {} }: ActionDescriptor) {
  const { stateIdentifier: key } = params as { stateIdentifier?: string };
  logEvent(params.eventDetails);
  if (!key) return;
  updateLocalState(key, !componentState()[key]);
  findChange(key)?.(params);
}

export function handleDispatch({ reducerName, value }: ActionDescriptor) {
  if (value) findChange(reducerName)?.(value as AnyRecord);
}

/** Asks an open page to load again as soon as the user sees it. */
export const refetchPage = ({ pageName, params }: ActionDescriptor) =>
  modifyMultipleLocalState({ 'refetch-page-name': pageName, 'refetch-page-params': params });

/** Writes or removes values that stay on the device. */
export function handleAsyncStorage({ type, keys }: ActionDescriptor) {
  if (!Array.isArray(keys)) return;
  if (type === 'add') Storage.multiSet(keys);
  else if (type === 'remove') Storage.multiRemove(keys);
}
