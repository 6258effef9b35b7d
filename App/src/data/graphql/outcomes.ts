import { StillWaiting } from '@/core/async';
import { type AnyRecord, readPath } from '@/core/records';
import { verdictOf, wordsIn } from '@/data/verdict';
import { errorsIn, statusOf } from './errors';

/** What `send` rejects with. */
export class SendError extends Error {}

/** The backend has done nothing. The message is what it says to the user; it may be empty. */
export class Refused extends SendError {
  /** The whole answer, where there is one. */
  readonly answer: AnyRecord;
  constructor(message: string, answer: AnyRecord = {}, cause?: unknown) {
    super(message, { cause });
    this.answer = answer;
  }
}

/** The request never left the device. */
export class NotSent extends SendError {}

/** Nobody knows whether it was done: the user must look before they try again. */
export class Unconfirmed extends SendError {
  /** Settles with the answer, if that may still come. */
  readonly late?: Promise<unknown>;
  /** The answer that does not tell, where there is one. */
  readonly answer: unknown;
  constructor(cause: unknown, answer?: unknown) {
    super('no answer tells whether it was done', { cause });
    this.answer = answer;
    if (cause instanceof StillWaiting) this.late = cause.late;
  }
}

/** A refusal, if the answer itself says that nothing was done. */
export const refusalIn = (answer: unknown) =>
  verdictOf(answer) === false ? new Refused(wordsIn(answer), answer as AnyRecord) : undefined;

/** Whether the backend has understood what was wanted, and does not do it. */
const isRefusal = (error: unknown) =>
  (statusOf(error) >= 400 && statusOf(error) < 500) ||
  readPath(error, 'extensions.code') === 'BAD_USER_INPUT';
/** What GraphQL itself says of a request that does not fit its declaration: words for developers. */
const TECHNICAL = /^Variable "\$/;

/** The error that a failed request stands for: `NotSent`, `Refused` or `Unconfirmed`. */
export function outcomeOf(error: unknown, hasLeft: boolean) {
  if (!hasLeft) return new NotSent('stopped on its way out', { cause: error });
  const [first, ...others] = errorsIn(error);
  if (![first, ...others].every(isRefusal)) return new Unconfirmed(error);
  // a 401 locks the app: the PIN page appears, and needs no message beside it
  const isLocked = statusOf(first) === 401;
  const text = wordsIn(readPath(first, 'extensions.response.body')) || wordsIn(first);
  return new Refused(isLocked || TECHNICAL.test(text) ? '' : text, {}, error);
}
