import { attempt } from '@/core/telemetry/attempt';

const parse = (address: string | undefined): URL | undefined => {
  try {
    return new URL(address ?? '');
  } catch {
    return undefined;
  }
};

/**
 * Tells whether an address lies at or below `place`, which is an address without its query. A place that is no whole
 * address, such as "pay.example/done", may stand anywhere before the query: in the query, any page could carry it.
 */
function placeTest(place: string): (at: URL) => boolean {
  if (!place.includes('://')) return ({ href }) => href.replace(/[?#].*/, '').includes(place);
  const wanted = parse(place);
  const folder = wanted?.pathname.replace(/\/*$/, '/') ?? '';
  return ({ protocol, host, pathname }) =>
    protocol === wanted?.protocol && host === wanted.host && `${pathname}/`.startsWith(folder);
}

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
  const [place = '', asked] = String(end ?? '').split('?');
  const isAtPlace = placeTest(place);
  const wanted = [...new URLSearchParams(asked)];
  let ended = false;
  return (loaded) => {
    const at = parse(loaded);
    if (ended || !place || !at || !isAtPlace(at)) return;
    const query = at.searchParams;
    if (!wanted.every(([name, value]) => query.getAll(name).includes(value))) return;
    if (needed && !query.get(needed)) return;
    ended = true;
    void attempt(() => onEnd(query));
  };
}
