import type { Action, ActionDescriptor } from '@/core/layout';
import { type NextAction, runAction, runNext } from '@/sdui/kit/runAction';

/**
 * Starts several actions in their order. None waits for the one before, but a button that waits for this action waits
 * for all of them.
 */
export const executeMultiOperations: Action<readonly NextAction[]> = ({ params }, reported) =>
  Promise.all(Array.isArray(params) ? params.map((next) => runNext(next, reported)) : []);

/** Runs the given action. In spite of its name it asks for no permission: the code that needs one does that. */
export const handleWritePermissionAndAction: Action<{ callback?: ActionDescriptor }> = ({ params }) =>
  runAction(params.callback?.name, { params: params.callback?.params });
