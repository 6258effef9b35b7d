import type { Action, ActionDescriptor } from '@/core/layout';
import { gated, sentBy, sentByNext } from '@/sdui/kit/gated';
import { type NextAction, runAction, runNext } from '@/sdui/kit/runAction';

/**
 * Starts several actions in their order. None waits for the one before, but a button that waits for this action waits
 * for all of them.
 */
export const executeMultiOperations: Action<readonly NextAction[]> = gated(
  ({ params }, reported) => listOf(params).flatMap((next) => sentByNext(next, reported)),
  (_, { params }, reported) => Promise.all(listOf(params).map((next) => runNext(next, reported))),
);
const listOf = (params: readonly NextAction[]) => (Array.isArray(params) ? params : []);

/** Runs the given action. In spite of its name it asks for no permission: the code that needs one does that. */
export const handleWritePermissionAndAction: Action<{ callback?: ActionDescriptor }> = gated(
  ({ params: { callback } }) => sentBy(callback?.name, { params: callback?.params }),
  (_, { params: { callback } }) => runAction(callback?.name, { params: callback?.params }),
);
