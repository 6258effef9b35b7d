import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useOnReturn } from '@/core/react/focus';
import { useLatest } from '@/core/react/useLatest';
import { isRecord, withoutNull } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';

/** A part of a list. The first one begins with the newest order. */
export interface OrderPage<T, C> {
  orders: readonly T[];
  /** Where the next part begins; nothing behind the last one. */
  next?: C;
}

/** Where the orders lie that have come. */
export interface Place<T> {
  shown: readonly T[];
  read: () => readonly T[];
  write: (orders: readonly T[]) => void;
}

interface Paging<T, C> {
  /** What is asked for, filters included: another question is another list. An empty one is not asked. */
  question: string;
  idOf: (order: T) => unknown;
  /** Asks for the part that begins there. Without `from` it is the first one, of a list that holds so many by now. */
  load: (signal: AbortSignal, from: C | undefined, held: number) => Promise<OrderPage<T, C>>;
  /** The first part, where it has come already. Another one begins the list anew. */
  given?: OrderPage<T, C>;
  /** The component itself unless told. */
  place?: Place<T>;
}

/** The orders in it, without what the backend leaves open. */
const readable = <T, C>({ orders, next }: OrderPage<T, C>): OrderPage<T, C> => ({
  orders: withoutNull(orders).filter(isRecord),
  next,
});

/** Between two requests an order may have moved from one part into the next. */
export function joined<T>(idOf: (order: T) => unknown, ...parts: (readonly T[])[]): readonly T[] {
  const known = new Set<unknown>();
  return parts.flat().filter((order) => known.size < known.add(idOf(order)).size);
}

/** A fresh first part takes the place of what it covers. The rest stays, unless the two do not meet. */
export function renewed<T, C>(
  idOf: (order: T) => unknown,
  held: OrderPage<T, C>,
  first: OrderPage<T, C>,
): OrderPage<T, C> {
  const last = first.orders.at(-1);
  const isAll = last === undefined || first.next === undefined;
  const place = isAll ? -1 : held.orders.findIndex((order) => idOf(order) === idOf(last));
  if (place < 0) return { orders: joined(idOf, first.orders), next: first.next };
  return { orders: joined(idOf, first.orders, held.orders.slice(place + 1)), next: held.next };
}

/**
 * A list of orders that comes part by part. Only the answer to the newest request counts. While the answer to another
 * question is on its way, the old orders stay.
 */
export function usePagedOrders<T, C>({ question, idOf, load, given, place }: Paging<T, C>) {
  const [own, keep] = useState<readonly T[]>([]);
  const { shown, read, write } = place ?? { shown: own, read: () => own, write: keep };
  /** What the orders answer, and how often something has come. */
  const [held, hold] = useState<{ question: string; next?: C; answers: number }>();
  const [request, setRequest] = useState<{ question: string; from?: C; hasFailed?: boolean }>();

  const take = ({ orders, next }: OrderPage<T, C>) => {
    write(orders);
    hold((held) => ({ question, next, answers: (held?.answers ?? 0) + 1 }));
    setRequest(undefined);
  };
  const newest = useRef<{ reload: () => Promise<void> | undefined; given?: OrderPage<T, C> }>(undefined);
  const fetch = useLatest(
    async (signal, from: C | undefined) => {
      const known = new Set(read().map(idOf));
      let part = readable(await load(signal, from, known.size));
      // a part of nothing but repeats is not the end
      while (
        from !== undefined &&
        part.next !== undefined &&
        part.orders.every((order) => known.has(idOf(order)))
      )
        part = readable(await load(signal, part.next, known.size));
      return part;
    },
    (part, from) => {
      // it belongs to the list before
      if (newest.current?.given !== given) return;
      const before = { orders: held?.question === question ? read() : [], next: held?.next };
      if (from === undefined) take(renewed(idOf, before, part));
      else take({ orders: joined(idOf, before.orders, part.orders), next: part.next });
    },
    (error) => {
      handleError(error);
      setRequest((request) => request && { ...request, hasFailed: true });
    },
  );
  const start = (from?: C) => {
    setRequest({ question, from });
    return fetch(from);
  };
  const reload = () => (question ? start() : undefined);
  // who waits for something else first still asks about the list as it is by then
  useEffect(() => {
    newest.current = { reload, given };
  });
  const begin = useEffectEvent(() => {
    if (given) take(readable(given));
    else if (question) void start();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: either begins another list
  useEffect(() => begin(), [question, given]);

  // he may have ordered something meanwhile
  useOnReturn(reload);

  const isCurrent = !question || held?.question === question;
  const hasFailed = request?.question === question && request.hasFailed === true;
  const isAsking = request?.question === question && !hasFailed;
  return {
    /** The old orders are no answer to a question that has failed. */
    orders: isCurrent || !hasFailed ? shown : [],
    /** The orders are what was asked for, as far as they have come. */
    isCurrent,
    /** Another number after each answer. */
    answers: held?.answers ?? 0,
    isLoadingMore: isAsking && request.from !== undefined,
    hasFailed,
    loadMore: () => {
      if (isCurrent && held?.next !== undefined && !request) void start(held.next);
    },
    /** Asks once more for what did not come. */
    retry: () => void start(request?.from),
    /** Asks for the newest orders again. */
    reload: () => newest.current?.reload(),
  };
}

export type PagedOrders<T> = ReturnType<typeof usePagedOrders<T, unknown>>;
