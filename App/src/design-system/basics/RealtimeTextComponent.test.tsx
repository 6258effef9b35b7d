import { act, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { LiveContext, LiveState } from '@/core/react/tracked';
import { RealtimeTextComponent, type RealtimeTextProps } from './RealtimeTextComponent';

function show(props: RealtimeTextProps) {
  let state: unknown = {};
  const listeners = new Set<() => void>();
  const store = {
    getState: () => state,
    subscribe: (changed: () => void) => {
      listeners.add(changed);
      return () => listeners.delete(changed);
    },
  };
  const { container } = render(
    <LiveContext value={new LiveState(store as never)}>
      <RealtimeTextComponent {...props} />
    </LiveContext>,
  );
  const set = (price: unknown) =>
    act(() => {
      state = { price };
      for (const changed of listeners) changed();
    });
  return { container, set };
}

test('shows its fixed value until the store has one, 0 included', () => {
  const { container, set } = show({ value: '12', stateKey: 'price', prefix: '₹', suffix: '/g' });
  expect(container.textContent).toBe('₹12/g');
  set(0);
  expect(container.textContent).toBe('₹0/g');
  set(undefined);
  expect(container.textContent).toBe('₹12/g');
});

test.each([
  [2.4, '2.40%', 'Up 2.40%'],
  [0, '0.00%', '0.00%'],
  ['-1.005', '1.01%', 'Down 1.01%'],
])('a change of %s is shown as %s, and read out as %s', (change, text, spoken) => {
  const { set } = show({ stateKey: 'price', isMarketPrice: true });
  set(change);
  expect(screen.getByLabelText(spoken).textContent).toBe(text);
});

test('a change that is not a number is shown as unknown', () => {
  expect(show({ value: 'soon', isMarketPrice: true }).container.textContent).toBe('--');
});
