import { attempt } from '@/core/telemetry/attempt';

const parse = (address: string | undefined): URL | undefined => {
  try {
    return new URL(address ?? '');
  } catch {
    return undefined;
  }
};

/**
 * Tells whether an address, given without its query, belongs to `place`. A whole address must stand at the beginning, so
 * that no other site can carry it. Part of one, such as "pay.example/done", may stand anywhere.
 */
function placeTest(place: string): (address: string) => boolean {
  const whole = place.includes('://') ? parse(place)?.href : undefined;
  return (address) => (whole ? `${address}/`.startsWith(whole) : address.includes(place));
}

/**
 * Watches the addresses that a page loads for the one that ends a payment or an identity check: it begins with
 * `end` and carries the query parameters of `end`. `onEnd` gets its query, once, although a page reports each address
 * several times. With `needed`, an address without that parameter is not yet the end.
 */
export function endWatcher(
  end: string | undefined,
  onEnd: (query: URLSearchParams) => void,
  needed?: string,
): (loaded: string) => void {
  const [place = '', ...asked] = String(end ?? '').split('?');
  const isAtPlace = placeTest(place);
  const wanted = [...new URLSearchParams(asked.join('&'))];
  let ended = false;
  return (loaded) => {
    // pages that find their way by "#" have their query behind it
    const [, address = '', asked] = /^([^?]*)\??([^#]*)/.exec(parse(loaded)?.href ?? '') ?? [];
    if (ended || !place || !isAtPlace(address)) return;
    // some banks add "?status=" to an address that has a query already
    const query = new URLSearchParams(asked?.replaceAll('?', '&'));
    if (!wanted.every(([name, value]) => query.getAll(name).includes(value))) return;
    if (needed && !query.get(needed)) return;
    ended = true;
    void attempt(() => onEnd(query));
  };
}
