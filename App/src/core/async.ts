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

/**
 * For what must not be done twice at the same time, wherever it is started, such as an order: whoever starts the same
 * meanwhile gets the outcome of the first. In a component, `useSingleFlight` also tells that it is busy.
 */
export function singleFlight<T>(what: readonly unknown[], work: () => Promise<T>): Promise<T> {
  const name = JSON.stringify(what);
  const running = underWay.get(name) ?? work().finally(() => underWay.delete(name));
  underWay.set(name, running);
  return running as Promise<T>;
}
