import type { ActionDescriptor } from '@/core/layout';
import { handleError } from '@/core/telemetry/errors';
import { findAction } from './registries';

/** Runs an action by name. An unknown name does nothing; a failure is reported here and nowhere else. */
export async function runAction(
  name: unknown,
  descriptor: ActionDescriptor,
  value?: unknown,
  callback?: (params: unknown) => void,
): Promise<unknown> {
  try {
    return await findAction(name)?.(descriptor, value, callback);
  } catch (error) {
    handleError(error);
    return undefined;
  }
}

/** What a layout or an answer asks to be done next. The action gets the parameters as its descriptor. */
export interface NextAction {
  name?: unknown;
  params?: object | null;
}

export const runNext = (next?: NextAction, value?: unknown) =>
  runAction(next?.name, (next?.params ?? {}) as ActionDescriptor, value);
