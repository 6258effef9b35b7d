import { act, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { PATIENCE } from '@/core/async';
import { later } from './later';

test('a widget whose file comes after the longest wait is drawn nevertheless', async () => {
  vi.useFakeTimers();
  let arrive = (_: { price: () => string }) => {};
  const file = new Promise<{ price: () => string }>((resolve) => {
    arrive = resolve;
  });
  const Price = later(() => file, ['price']).price();
  render(<Price />);
  await act(() => vi.advanceTimersByTimeAsync(PATIENCE));
  vi.useRealTimers();
  arrive({ price: () => '₹500' });
  expect(await screen.findByText('₹500')).toBeTruthy();
});
