import { entryAt, entryValue, hasValue } from '@/core/entries';
import type { Action } from '@/core/layout';
import type { AnyRecord } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { entries, setEntries } from '@/data/store/entries';
import { currentState, reportedValue } from '@/sdui/kit/actionValues';
import { origin } from '@/sdui/kit/origin';
import { findChange } from '@/sdui/kit/registries';

interface Update {
  /** The entry that takes the reported value when `useCallbackValue` is set. */
  stateKey?: string;
  useCallbackValue?: boolean;
  /** Entries with their new values. */
  identifiers?: AnyRecord;
}

export const updateComponentState: Action<unknown, Update> = (
  { stateKey, useCallbackValue, identifiers },
  reported,
) => {
  setEntries({
    ...(useCallbackValue && stateKey && { [stateKey]: reportedValue(reported) }),
    ...identifiers,
  });
};

/** For widgets that report an entry together with its new value. The key may be a path of the store. */
export const updateComponentStateKeyValue: Action = (_, reported) => {
  const { key, value } = (reported ?? {}) as { key?: string; value?: unknown };
  if (key) setEntries({ [key.slice(key.lastIndexOf('.') + 1)]: value });
};

interface Group {
  /**
   * "GROUP_CHECK" ticks the parents when one child is ticked, "CONDITIONAL" when all are. Where the condition of the
   * latter does not hold, they get its `onFailureValue`.
   */
  action?: string;
  groupParentIds?: readonly string[];
  groupChildrenIds?: readonly string[];
  condition?: { id?: string; value?: unknown; onFailureValue?: unknown } | null;
}

/** Ticks or clears the parent boxes of a group after one of its own boxes has changed. */
export const postFormControlChange: Action<unknown, Group> = ({
  action,
  groupParentIds = [],
  groupChildrenIds = [],
  condition,
}) => {
  const isTicked = (key: string) => !!entryValue(entries()[key]);
  let result: unknown;
  if (action === 'GROUP_CHECK') result = groupChildrenIds.some(isTicked);
  else if (action !== 'CONDITIONAL') return;
  else if (!hasValue(entryAt(currentState, condition?.id), condition?.value))
    result = condition?.onFailureValue;
  else result = groupChildrenIds.every(isTicked);
  setEntries(Object.fromEntries(groupParentIds.map((key) => [key, result])));
};

export const toggleBoolean: Action<{ stateIdentifier?: string }> = ({ params }) => {
  const { stateIdentifier: key } = params;
  if (!key) return;
  setEntries({ [key]: !entries()[key] });
  findChange(key)?.(params);
};

export const handleDispatch: Action<unknown, { reducerName?: string; value?: AnyRecord }> = ({
  reducerName,
  value,
}) => value && findChange(reducerName)?.(value);

/**
 * Asks an open page to load again as soon as the user sees it. A page cannot ask this of itself among its first
 * actions: it would load without end.
 */
export const refetchPage: Action<unknown, { pageName?: string }> = ({ pageName, params }) => {
  if (pageName !== origin().beginning)
    setEntries({ 'refetch-page-name': pageName, 'refetch-page-params': params });
};

/** Writes or removes values that stay on the device. */
export const handleAsyncStorage: Action<unknown, { type?: string; keys?: unknown }> = ({ type, keys }) => {
  if (!Array.isArray(keys)) return;
  if (type === 'add') Storage.multiSet(keys);
  else if (type === 'remove') Storage.multiRemove(keys);
};
