const running = new Map<string, AbortController>();

/** Runs work under a name. Older work of the same name is told to end by its signal. */
export async function newest<T>(name: string, work: (signal: AbortSignal) => Promise<T>): Promise<T> {
  running.get(name)?.abort();
  const mine = new AbortController();
  running.set(name, mine);
  try {
    return await work(mine.signal);
  } finally {
    if (running.get(name) === mine) running.delete(name);
  }
}

/** Ends all work whose name begins so. */
export function endWork(start: string) {
  for (const [name, controller] of running) if (name.startsWith(start)) controller.abort();
}
