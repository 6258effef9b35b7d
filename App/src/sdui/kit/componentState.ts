import type { Get } from '@/core/react/tracked';
import { type AnyRecord, isRecord, readPath } from '@/core/records';
import {
  appendComponentStateObject,
  createComponentState,
  manageMultipleComponentState,
  modifyComponentState,
  updateComponentState,
} from '@/data/store/localState';
import { store } from '@/data/store/store';
import { runNext } from './runAction';

/** Reads the state as it is now, by any path. Components read through the `get` of `useTracked`. */
export const currentState: Get = (path) => readPath(store.getState(), path);

/** The state that layouts, widgets and actions share, for all code that is no component. */
export const componentState = (): Readonly<AnyRecord> => store.getState().localState.componentState;

/** One entry; nothing for an entry that is false, 0 or empty. */
export const getLocalState = (key: string): unknown => componentState()[key] || undefined;

export const updateLocalState = (key: string, value: unknown) =>
  void store.dispatch(updateComponentState({ key, value }));

/** Lays a record over the entry; any other value replaces it. */
export const createLocalState = (key: string, value: unknown) =>
  void store.dispatch(createComponentState({ key, value }));

/** Adds to a list what it lacks, or to a record of records the fields that are new. */
export const appendLocalState = (key: string, value: unknown) =>
  void store.dispatch(appendComponentStateObject({ key, value }));

export const modifyMultipleLocalState = (entries: AnyRecord) =>
  void store.dispatch(manageMultipleComponentState(entries));

/** Replaces the whole map. Take the copy that you change in the same step: a wait in between undoes others' work. */
export const modifyLocalState = (map: AnyRecord) => void store.dispatch(modifyComponentState(map));

/** What an answer, a hook or a sheet asks to be done next. */
export interface CallbackRequest {
  action?: string;
  params?: AnyRecord | null;
}

/** Writes the state updates that a callback carries, then runs the action that it names, if any. */
export function handleCallBack({ action, params }: CallbackRequest, value?: unknown): Promise<unknown> {
  if (isRecord(params?.stateUpdates)) modifyMultipleLocalState(params.stateUpdates);
  return runNext({ name: action, params }, value || undefined);
}

/** Runs the callback when each of the widget values that it names is as it says. */
export function handleConditionalCallBack({
  condition = {},
  componentValue,
  ...request
}: CallbackRequest & { condition?: AnyRecord | null; componentValue?: unknown }) {
  const state = componentState();
  const holds =
    condition &&
    Object.entries(condition).every(([key, value]) => key.includes('_main') && state[key] === value);
  if (holds) void handleCallBack(request, componentValue);
}
