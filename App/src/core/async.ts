export const sleep = (ms: number) => new Promise<void>((wake) => setTimeout(wake, ms));

/**
 * Milliseconds before the same is asked again, by the number of failures in a row. They grow, because a service that is
 * down would be asked by all phones at once.
 */
export const waitAfter = (failures: number) => Math.min(5000 * 2 ** (failures - 1), 20_000);

/** A queue: each piece of work begins when the one before has ended, even if that has failed. */
export function inTurn() {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(work: () => Promise<T>): Promise<T> => {
    const done = last.then(work);
    last = done.catch(() => {});
    return done;
  };
}

const underWay = new Map<string, Promise<unknown>>();

/** Runs work once for all callers that ask for the same thing at the same time, such as the renewal of a token. */
export function singleFlight<T>(what: readonly unknown[], work: () => Promise<T>): Promise<T> {
  const name = JSON.stringify(what);
  const running = underWay.get(name) ?? work().finally(() => underWay.delete(name));
  underWay.set(name, running);
  return running as Promise<T>;
}

/** No answer came in time. The work goes on: `late` settles with it. */
export class StillWaiting<T = unknown> extends Error {
  readonly late: Promise<T>;
  constructor(late: Promise<T>) {
    super('no answer in time');
    this.late = late;
  }
}

/** The user has been told why they get nothing. Asked again by itself, the same question would tell them again. */
export class ToldWhy extends Error {}

/** Milliseconds after which a wait counts as too long for a user. */
export const PATIENCE = 30_000;

/** Waits for the work and gives its result. After `PATIENCE` it rejects with `StillWaiting`, but the work goes on. */
export function awaited<T>(work: Promise<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new StillWaiting(work)), PATIENCE);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}
