export const sleep = (ms: number) => new Promise<void>((wake) => setTimeout(wake, ms));

/** A lane in which work is done one piece after the other, whatever becomes of each. */
export function inTurn() {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(work: () => Promise<T>): Promise<T> => {
    const done = last.then(work);
    last = done.catch(() => {});
    return done;
  };
}

const underWay = new Map<string, Promise<unknown>>();

/** For work that all who need it at the same time share, such as the renewal of a token. */
export function singleFlight<T>(what: readonly unknown[], work: () => Promise<T>): Promise<T> {
  const name = JSON.stringify(what);
  const running = underWay.get(name) ?? work().finally(() => underWay.delete(name));
  underWay.set(name, running);
  return running as Promise<T>;
}

/** The wait is over, but not the work: `late` settles with it. */
export class StillWaiting<T = unknown> extends Error {
  readonly late: Promise<T>;
  constructor(late: Promise<T>) {
    super('no answer in time');
    this.late = late;
  }
}

/** How long somebody looks at a screen that waits, in milliseconds. */
export const PATIENCE = 30_000;

/** What the work brings. When that takes too long, only the wait ends. */
export function awaited<T>(work: Promise<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const end = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new StillWaiting(work)), PATIENCE);
  });
  return Promise.race([work, end]).finally(() => clearTimeout(timer));
}
