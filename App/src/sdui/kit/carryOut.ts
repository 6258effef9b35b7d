import type { Told } from '@/core/layout';
import { isOver } from '@/core/telemetry/errors';
import { refusalIn } from '@/data/graphql/outcomes';
import { isFirstToFollow } from '@/data/graphql/send';
import { followSent } from './followSent';
import type { Pressed } from './gated';
import { openAfter } from './openAfter';
import { tellEnd } from './tellFailure';

/** The road from a press that changes something at the backend to the next page, or to the message why there is none. */
interface Road<T> {
  /** Returns the very promise of `send`: a double press is known by it. */
  send: () => Promise<T>;
  /** Its name at the backend. */
  operation: string;
  /**
   * What the user reads before they send more, while nobody knows how this has ended. Nothing for what only reads: its
   * answer cannot refuse.
   */
  sent: Told | undefined;
  /** What happens while the user waits. */
  wait?: (outcome: Promise<T>) => void;
  /** What the user reads if the next page does not load. */
  done: (answer: T) => Told | undefined;
  /** Opens the next page, or shows in another way that it was done. False if the user does not see that. */
  next: (answer: T) => unknown;
  /** Tells the user that it was not done, or that nobody knows. */
  failed: (error: unknown) => void;
  /** For typed text, of which only the newest counts. It may be sent again at any time. */
  signal?: AbortSignal;
}

/** The promise itself, also of what fails before it has begun. */
function begun<T>(send: () => Promise<T>): Promise<T> {
  try {
    return send();
  } catch (error) {
    return Promise.reject(error);
  }
}

/**
 * Goes the whole road, and answers whether it has led to its end. The second press of a double press ends on the way: the
 * first one does the rest. Rejects when something was not done, after the user was told.
 */
export async function carryOut<T>(screen: Pressed, road: Road<T>): Promise<boolean> {
  const { send, operation, sent, wait, done, next, failed, signal } = road;
  const outcome = begun(send);
  if (!isFirstToFollow(outcome)) {
    await Promise.allSettled([outcome]);
    return false;
  }
  if (sent && !signal && screen.isAskedFor) followSent(outcome, screen, sent, operation);
  wait?.(outcome);
  let answer: T;
  try {
    answer = await outcome;
    const refusal = sent && refusalIn(answer);
    if (refusal) throw refusal;
  } catch (error) {
    if (signal?.aborted || isOver(error)) return false;
    failed(error);
    throw error;
  }
  if (signal?.aborted) return false;
  const told = done(answer);
  const isShown = openAfter(told, () => next(answer));
  if (isShown === false && told && screen.isAskedFor) tellEnd('pending', `${told.title}. ${told.words}`);
  return true;
}
