import { attempt } from '@/core/telemetry/attempt';

/**
 * - refused: a service no longer takes the access token, so the user must unlock again
 * - ended: the user is signed out, and nothing on the device remembers the session
 */
export type SessionEvent = 'refused' | 'ended';

const listeners: Record<SessionEvent, Set<() => unknown>> = { refused: new Set(), ended: new Set() };

/** Calls back each time the event happens, until the returned function is called. */
export function onSession(event: SessionEvent, listener: () => unknown): () => void {
  listeners[event].add(listener);
  return () => void listeners[event].delete(listener);
}

export function tellSession(event: SessionEvent): void {
  for (const listener of listeners[event]) void attempt(listener);
}
