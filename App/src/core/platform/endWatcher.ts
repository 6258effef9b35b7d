import { attempt } from '@/core/telemetry/attempt';

const parse = (address: string | undefined): URL | undefined => {
  try {
    return new URL(address ?? '');
  } catch {
    return undefined;
  }
};

/**
 * Watches the addresses that a page loads for the one that ends a payment or an identity check: it lies at
 * or below `end` and carries the query parameters of `end`. `onEnd` gets its query, once, although a page
 * reports each address several times. With `needed`, an address without that parameter is not yet the end.
 */
export function endWatcher(
  end: string | undefined,
  onEnd: (query: URLSearchParams) => void,
  needed?: string,
): (loaded: string) => void {
  const wanted = parse(end);
  const folder = wanted?.pathname.replace(/\/*$/, '/');
  let ended = false;
  return (loaded) => {
    const at = parse(loaded);
    if (ended || !wanted || !folder || !at) return;
    const query = at.searchParams;
    if (at.protocol !== wanted.protocol || at.host !== wanted.host) return;
    if (!`${at.pathname}/`.startsWith(folder)) return;
    if (![...wanted.searchParams].every(([name, value]) => query.getAll(name).includes(value))) return;
    if (needed && !query.get(needed)) return;
    ended = true;
    void attempt(() => onEnd(query));
  };
}
