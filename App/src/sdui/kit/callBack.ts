import { type AnyRecord, isRecord } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { runNext } from './runAction';

/** What an answer, a hook or a sheet asks to be done next. */
export interface CallbackRequest {
  action?: string;
  params?: AnyRecord;
}

/** Writes the state updates that a callback carries, then runs the action that it names, if any. */
export function handleCallBack({ action, params }: CallbackRequest, value?: unknown): Promise<unknown> {
  if (isRecord(params?.stateUpdates)) setEntries(params.stateUpdates);
  return runNext({ name: action, params }, value || undefined);
}
