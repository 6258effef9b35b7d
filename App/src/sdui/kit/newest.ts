const running = new Map<string, AbortController>();

/** Runs work that takes the place of what runs under the same name: the older one's signal tells it to end. */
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
