import type { ActionDescriptor } from '@/core/layout';
import { runAction, runNext } from '@/sdui/kit/runAction';

/** Starts several actions in their order. They end when they end; a button that waits for one waits for all. */
export const executeMultiOperations = ({ params }: ActionDescriptor, value?: unknown) =>
  Promise.all(
    (Array.isArray(params) ? (params as readonly ActionDescriptor[]) : []).map((next) =>
      runNext(next, value),
    ),
  );

/** Runs the action that it is given. The permission that its name speaks of is asked for where it is needed. */
export function handleWritePermissionAndAction({ params }: ActionDescriptor) {
  const { name, params: given } = (params?.callback ?? {}) as ActionDescriptor;
  return runAction(name, { params: given });
}
