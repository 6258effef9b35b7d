import { useEffect, useEffectEvent, useState } from 'react';
import { useFocused, useForeground } from '@/core/react/focus';
import { poll } from '@/core/react/poll';
import { onSession } from '@/data/session/events';

/** A payment that the user makes outside of the app. */
export interface PaymentOutside<E> {
  /** Asks the backend how the payment has ended. Undefined while it has not. */
  ask(): Promise<E | undefined>;
  /** Milliseconds between two checks. */
  interval: number;
  /** Tells the user the end when they see no page about the payment. Without an argument: that it takes too long. */
  tell(end?: E): unknown;
}

/** Milliseconds for which a payment is checked often while the user sees no page about it. */
const PATIENCE = 60_000;
/** Milliseconds between two checks after that. Some banks are slow, and the user waits for the result. */
const PAUSE = 30_000;
const LONGEST = 30 * 60_000;

class Followed<E> {
  /** Callbacks of the pages that show this payment. */
  readonly #takers = new Set<(end: E) => void>();
  /**
   * Whether the user has seen a page about the payment since they returned to the app. Then they know that it may take
   * a while.
   */
  #isSeen = false;
  #isWarned = false;
  #end: E | undefined;
  readonly #payment: PaymentOutside<E>;
  readonly #giveUp: () => void;
  stop = () => {};

  constructor(payment: PaymentOutside<E>, giveUp: () => void) {
    this.#payment = payment;
    this.#giveUp = giveUp;
  }

  start() {
    if (this.#end !== undefined) return;
    const payment = this.#payment;
    let deadline = Date.now() + PATIENCE;
    let askedAt = 0;
    this.#isSeen = this.#takers.size > 0;
    this.stop();
    this.stop = poll(async (signal) => {
      const now = Date.now();
      if (this.#takers.size) deadline = now + PATIENCE;
      if (now >= deadline) {
        if (!this.#isSeen && !this.#isWarned) payment.tell();
        this.#isWarned = true;
        if (now >= deadline + LONGEST) {
          this.#giveUp();
          return 'done';
        }
        if (now < askedAt + PAUSE) return undefined;
      }
      askedAt = now;
      const end = await payment.ask();
      if (signal.aborted) return 'done';
      if (end === undefined) return undefined;
      this.#end = end;
      if (this.#takers.size) for (const take of this.#takers) take(end);
      else payment.tell(end);
      return 'done';
    }, payment.interval);
  }

  /** Calls `take` when the payment ends, or at once if it has ended already. */
  watch(take: (end: E) => void) {
    this.#takers.add(take);
    this.#isSeen = true;
    if (this.#end !== undefined) take(this.#end);
    return () => void this.#takers.delete(take);
  }
}

const followed = new Map<string, Followed<unknown>>();
onSession('ended', () => {
  for (const payment of followed.values()) payment.stop();
  followed.clear();
});

/** The user is signed in, and the app is in the foreground. */
let isActive = false;

/** Follows all payments that are under way. No screen can do that, because all of them close when the app is locked. */
export function useFollowedPayments() {
  const isForeground = useForeground();
  useEffect(() => {
    if (!isForeground) return undefined;
    isActive = true;
    for (const payment of followed.values()) payment.start();
    return () => {
      isActive = false;
      for (const payment of followed.values()) payment.stop();
    };
  }, [isForeground]);
}

/** Starts to check a payment until it ends. Each id is only followed once. */
export function followPayment<E>(id: string, payment: PaymentOutside<E>): Followed<E> {
  const known = followed.get(id) as Followed<E> | undefined;
  if (known) return known;
  const begun = new Followed(payment, () => followed.delete(id));
  followed.set(id, begun as Followed<unknown>);
  if (isActive) begun.start();
  return begun;
}

/** The end of a payment, for a page that shows it. While the user sees no such page, a message tells them. */
export function useFollowedPayment<E>(id: string | undefined, payment: PaymentOutside<E>): E | undefined {
  const [found, setFound] = useState<{ id: string; end: E }>();
  const isFocused = useFocused();
  const watch = useEffectEvent((id: string) =>
    followPayment(id, payment).watch((end) => setFound({ id, end })),
  );
  useEffect(() => (id && isFocused ? watch(id) : undefined), [id, isFocused]);
  return found && found.id === id ? found.end : undefined;
}
