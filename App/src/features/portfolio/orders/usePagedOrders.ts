import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { joined } from '@/core/lists';
import { useOnReturn } from '@/core/react/focus';
import { useLatest } from '@/core/react/useLatest';
import { recordsIn } from '@/core/records';
import { Refused } from '@/data/graphql/outcomes';
import { showNotificationToast } from '@/design-system/sheets/messages';

/** A part of a list. The first one begins with the newest order. */
export interface OrderPage<T, C> {
  orders: readonly T[];
  /** Where the next part starts. Undefined after the last part. */
  next?: C;
  /** Why there are not more, in the backend's words. */
  complaint?: string;
}

/** Where the loaded orders are stored. */
export interface Place<T> {
  shown: readonly T[];
  read: () => readonly T[];
  write: (orders: readonly T[]) => void;
}

interface Paging<T, C> {
  /**
   * Identifies the list, with its filters. When it changes, a new list is loaded; while it is empty, nothing is loaded.
   */
  question: string;
  /** What changes with the orders, such as the user's holdings. When it does, the newest orders are loaded again. */
  dependsOn?: unknown;
  idOf: (order: T) => unknown;
  /**
   * Loads the part that starts at `from`, or the first part. `held` is the number of orders that are loaded already.
   */
  load: (signal: AbortSignal, from: C | undefined, held: number) => Promise<OrderPage<T, C>>;
  /** The first part, if the caller has it already. When it changes, the list starts again from it. */
  given?: OrderPage<T, C>;
  /** Where to store the orders. By default they stay in the component. */
  place?: Place<T>;
}

const tell = (words: string | undefined) => words && showNotificationToast('error', words);

/**
 * Replaces the start of a list with a fresh first part. Older orders stay, unless there may be a gap between the two.
 */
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
 * Loads a list of orders part by part. Only the answer to the latest request counts. When `question` changes, the old
 * orders stay until the new ones arrive.
 */
export function usePagedOrders<T, C>({ question, dependsOn, idOf, load, given, place }: Paging<T, C>) {
  const [own, keep] = useState<readonly T[]>([]);
  const { shown, read, write } = place ?? { shown: own, read: () => own, write: keep };
  /** The question that the loaded orders answer, where the next part starts, and the number of answers so far. */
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
      const shown = read();
      const known = new Set(shown.map(idOf));
      for (let place = from; ; ) {
        const { orders, next, complaint } = await load(signal, place, shown.length);
        const part = { orders: recordsIn<T & object>(orders), next, complaint };
        // a part with only known orders is not the end of the list, so go on with the next one
        if (from === undefined || next === undefined || part.orders.some((order) => !known.has(idOf(order))))
          return part;
        place = next;
      }
    },
    (part, from) => {
      // this answer belongs to a list that was replaced meanwhile
      if (newest.current?.given !== given) return;
      tell(part.complaint);
      const before = { orders: held?.question === question ? read() : [], next: held?.next };
      if (from === undefined) take(renewed(idOf, before, part));
      else take({ orders: joined(idOf, before.orders, part.orders), next: part.next });
    },
    {
      failed: (error) => {
        if (error instanceof Refused) tell(error.message);
        setRequest((request) => request && { ...request, hasFailed: true });
      },
      repeats: true,
    },
  );
  const start = (from?: C) => {
    setRequest({ question, from });
    return fetch(from);
  };
  const reload = () => (question ? start() : undefined);
  // `reload` may be called long after it was handed out, and must load the list as it is by then
  useEffect(() => {
    newest.current = { reload, given };
  });
  const begin = useEffectEvent(() => {
    if (given) take({ ...given, orders: recordsIn<T & object>(given.orders) });
    else if (question) void start();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may bring other orders
  useEffect(() => begin(), [question, given, dependsOn]);

  // the user may have placed an order on another screen meanwhile
  useOnReturn(reload);

  const isCurrent = !question || held?.question === question;
  const hasFailed = request?.question === question && request.hasFailed === true;
  const isAsking = request?.question === question && !hasFailed;
  return {
    /** The orders to show. When a new question has failed, those that answer the old one are left out. */
    orders: isCurrent || !hasFailed ? shown : [],
    /** The orders belong to the current question. */
    isCurrent,
    /** The number of answers so far: it changes with each of them. */
    answers: held?.answers ?? 0,
    isLoadingMore: isAsking && request.from !== undefined,
    hasFailed,
    loadMore: () => {
      if (isCurrent && held?.next !== undefined && !request) void start(held.next);
    },
    /** Repeats the request that has failed. */
    retry: () => void start(request?.from),
    /** Asks for the newest orders again. */
    reload: () => newest.current?.reload(),
  };
}

export type PagedOrders<T> = ReturnType<typeof usePagedOrders<T, unknown>>;
