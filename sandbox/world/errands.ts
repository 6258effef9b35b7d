import { randomUUID } from 'node:crypto';

interface Errand {
  task: string;
  ended?: ((end: string) => void) | undefined;
}
const errands = new Map<string, Errand>();

/** Sends a user to a page outside of the app. It knows nothing but the task, and tells once how that has ended. */
export function sendOut<End extends string>(ended: (end: End) => void, task = ''): string {
  const id = randomUUID();
  errands.set(id, { task, ended: ended as Errand['ended'] });
  return id;
}

/** The task on such a page. Its address stays valid afterwards, because the user may go back to it. */
export const taskOf = (id: string): string | undefined => errands.get(id)?.task;

export function comeBack(id: string, end: string): void {
  const errand = errands.get(id);
  errand?.ended?.(end);
  if (errand) errand.ended = undefined;
}
