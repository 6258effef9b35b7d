import { useEffect, useEffectEvent, useState } from 'react';
import { useFocused, useForeground } from '@/core/react/focus';
import { poll } from '@/core/react/poll';
import { onSession } from '@/data/session/events';

/** A payment that the user makes outside of the app. */
export interface PaymentOutside<E> {
  /** How it has ended, as the backend knows it. Nothing while it has not. */
  ask(): Promise<E | undefined>;
  /** Milliseconds between two questions. */
  interval: number;
  /** For a user who sees no page about it: how it has ended, or nothing when that took too long. */
  tell(end?: E): unknown;
}

/** For so many milliseconds a payment is followed closely that the user sees no page about. */
const PATIENCE = 60_000;
/** From then on so many lie between two questions: some banks take long, and the user waits to hear of the end. */
const PAUSE = 30_000;
const LONGEST = 30 * 60_000;

class Followed<E> {
  /** The pages that show how it goes on. */
  readonly #takers = new Set<(end: E) => void>();
  /** Since they came back to the app, the user has seen one of these pages: they know that it may take its time. */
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

  /** Hands over the end, also one that is known already. */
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

/** The user is signed in, and has the app before them. */
let isActive = false;

/** Keeps payments in view whatever becomes of the screens: all of them go when the app is locked. */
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

/** Follows a payment to its end, once for each id. */
export function followPayment<E>(id: string, payment: PaymentOutside<E>): Followed<E> {
  const known = followed.get(id) as Followed<E> | undefined;
  if (known) return known;
  const begun = new Followed(payment, () => followed.delete(id));
  followed.set(id, begun as Followed<unknown>);
  if (isActive) begun.start();
  return begun;
}

/** How a payment has ended, for a page that shows it. The user hears of it by a message while they see no such page. */
export function useFollowedPayment<E>(id: string | undefined, payment: PaymentOutside<E>): E | undefined {
  const [found, setFound] = useState<{ id: string; end: E }>();
  const isFocused = useFocused();
  const watch = useEffectEvent((id: string) =>
    followPayment(id, payment).watch((end) => setFound({ id, end })),
  );
  useEffect(() => (id && isFocused ? watch(id) : undefined), [id, isFocused]);
  return found && found.id === id ? found.end : undefined;
}
