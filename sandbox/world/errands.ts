import { randomUUID } from 'node:crypto';

type Told = (end: string) => void;
const errands = new Map<string, Told>();

/** Sends a user to a page outside of the app. It knows nothing but this id, and tells once how it has ended. */
export function sendOut<End extends string>(ended: (end: End) => void): string {
  const id = randomUUID();
  errands.set(id, ended as Told);
  return id;
}

/** Whether somebody is expected there. The address stays good when all is over: the user may go back to it. */
export const isExpected = (id: string): boolean => errands.has(id);

export function comeBack(id: string, end: string): void {
  errands.get(id)?.(end);
  errands.set(id, () => {});
}
