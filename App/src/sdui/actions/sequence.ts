import type { Action, ActionDescriptor } from '@/core/layout';
import { type NextAction, runAction, runNext } from '@/sdui/kit/runAction';

/** Starts several actions in their order. They end when they end; a button that waits for one waits for all. */
export const executeMultiOperations: Action<readonly NextAction[]> = ({ params }, reported) =>
  Promise.all(Array.isArray(params) ? params.map((next) => runNext(next, reported)) : []);

/** Runs the action that it is given. The permission that its name speaks of is asked for where it is needed. */
export const handleWritePermissionAndAction: Action<{ callback?: ActionDescriptor }> = ({ params }) =>
  runAction(params.callback?.name, { params: params.callback?.params });
