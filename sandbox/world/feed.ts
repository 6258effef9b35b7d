import { setTimeout as sleep } from 'node:timers/promises';

/** Follows a table that changes: sends all of it first, then each second the entries that are new or have changed. */
export async function* changes<T>(
  table: () => Readonly<Record<string, T>>,
  ended: AbortSignal,
): AsyncGenerator<Record<string, T>> {
  const sent = new Map<string, string>();
  while (!ended.aborted) {
    const news = Object.entries(table()).filter(([key, value]) => {
      const text = JSON.stringify(value);
      const isNew = sent.get(key) !== text;
      sent.set(key, text);
      return isNew;
    });
    if (news.length) yield Object.fromEntries(news);
    await sleep(1000, undefined, { signal: ended }).catch(() => {});
  }
}
