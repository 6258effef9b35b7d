import { type NavigationState, type PartialState, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { navigationRef, rootState } from '@/core/navigation/navigation';

/**
 * What a step needs but no route may carry, since routes reach addresses, links and logs: functions, orders, PINs.
 * Declared beside the screen: `declare module '@/core/navigation/ticket' { interface Tickets { newPin: string } }`
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Tickets {}
/** The part of a route's parameters that stands for the rest. */
export interface Ticket {
  ticket: string;
}

const held = new Map<unknown, { step: string; params: unknown }>();

const carries = (state: NavigationState | PartialState<NavigationState> | undefined, id: string): boolean =>
  !!state?.routes.some(
    (route) => (route.params as Partial<Ticket> | undefined)?.ticket === id || carries(route.state, id),
  );

/**
 * Route parameters for a screen that opens at once: `navigate('OTP', ticket('newPin', pin))`. The ticket ends with
 * the last route that carries it. A step that must run once is started before, and the ticket holds its promise.
 */
export function ticket<S extends keyof Tickets>(step: S, params: Tickets[S]): Ticket {
  const id = Math.random().toString(36).slice(2);
  held.set(id, { step, params });
  const stop = navigationRef.addListener('state', () => {
    if (carries(rootState(), id)) return;
    held.delete(id);
    stop();
  });
  return { ticket: id };
}

/** What the screen was opened with; nothing after a reload, or when a link or another step led here. */
export function useTicket<S extends keyof Tickets>(step: S): Tickets[S] | undefined {
  const id = (useRoute().params as Partial<Ticket> | undefined)?.ticket;
  return useMemo(() => {
    const found = held.get(id);
    return found?.step === step ? (found.params as Tickets[S]) : undefined;
  }, [id, step]);
}

/** For sign-out: screens that outlive it must not keep what the last user entrusted to them. */
export const endTickets = () => held.clear();
