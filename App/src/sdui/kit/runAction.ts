import type { ActionParams, EventDetails } from '@/core/layout';
import { readPath } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';
import { logEvent } from '@/core/telemetry/log';
import { origin } from './origin';
import { findAction } from './registries';

/** Whether an action still runs for a screen that the user does not see any more. */
export function outlasts(name: unknown, record: unknown, isOpen: boolean): boolean {
  // these only write, where there is still somebody to read it
  if (name === 'updateComponentState' || name === 'onComponentClick') return isOpen;
  if (name !== 'executeMultiOperations') {
    const entry = findAction(name);
    return typeof entry === 'object' && entry.outlasts === true;
  }
  const all = readPath(record, 'params');
  return Array.isArray(all) && all.some((next) => outlasts(next.name, next.params, isOpen));
}

/** What an action is told beside its name. */
export interface ActionRecord {
  page?: string;
  params?: object;
  eventDetails?: EventDetails;
  readonly [own: string]: unknown;
}

/**
 * Runs an action by name, and logs its event. An unknown name does nothing; a failure is reported here and nowhere
 * else.
 */
export async function runAction(
  name: unknown,
  record: ActionRecord = {},
  reported?: unknown,
  callback?: (params: unknown) => void,
): Promise<unknown> {
  const entry = findAction(name);
  const { unseen } = origin();
  if (!entry || (unseen && !outlasts(name, record, unseen.isOpen()))) return undefined;
  const params = (record.params ?? {}) as ActionParams;
  try {
    const { run, logs = true } = typeof entry === 'function' ? { run: entry } : entry;
    if (logs) logEvent(params.eventDetails ?? record.eventDetails);
    return await run({ ...record, params }, reported, callback);
  } catch (error) {
    handleError(error);
    return undefined;
  }
}

/**
 * What a layout or an answer asks to be done next. Its `params` are the whole record of that action, as a node would
 * have it: the page, the action's own fields, and in `params` once more its parameters.
 */
export interface NextAction {
  name?: unknown;
  params?: object;
}

export const runNext = (next?: NextAction, reported?: unknown) =>
  runAction(next?.name, next?.params as ActionRecord | undefined, reported);
