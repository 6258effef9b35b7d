import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { tellSession } from '@/data/session/events';
import { followPayment, useFollowedPayments } from './followPayment';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

/** Starts a payment while the app is open, but no page about the payment. */
function begin(id: string) {
  const app = renderHook(useFollowedPayments);
  const payment = {
    interval: 5000,
    ask: vi.fn(async (): Promise<string | undefined> => undefined),
    tell: vi.fn(),
  };
  followPayment(id, payment);
  return {
    app,
    payment,
    wait: (minutes: number) => act(() => vi.advanceTimersByTimeAsync(minutes * 60_000)),
  };
}

test('the user is told of a payment that ends long after they were told that it takes too long', async () => {
  const { app, payment, wait } = begin('slow');
  await wait(10);
  expect(payment.tell.mock.calls).toEqual([[]]);
  expect(payment.ask.mock.calls.length).toBeLessThan(40);
  payment.ask.mockResolvedValue('PAID');
  await wait(5);
  expect(payment.tell.mock.calls).toEqual([[], ['PAID']]);
  app.unmount();
});

test('the payments of a user who has signed out are neither checked nor reported', async () => {
  const { app, payment, wait } = begin('theirs');
  await wait(0.5);
  const asked = payment.ask.mock.calls.length;
  act(() => tellSession('ended'));
  app.unmount();
  const next = renderHook(useFollowedPayments);
  await wait(2);
  expect(payment.ask.mock.calls.length).toBe(asked);
  expect(payment.tell).not.toHaveBeenCalled();
  next.unmount();
});
