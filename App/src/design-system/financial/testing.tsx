import { act, render } from '@testing-library/react';
import type { ReactElement } from 'react';
import { LiveContext, LiveState } from '@/core/react/tracked';

/** Renders a card with a store that contains `state`. Returns a function that replaces the state. */
export function draw(card: ReactElement, state: object = {}) {
  let current = state;
  const listeners = new Set<() => void>();
  const live = new LiveState({
    getState: () => current,
    subscribe: (changed) => {
      listeners.add(changed);
      return () => listeners.delete(changed);
    },
  });
  render(<LiveContext value={live}>{card}</LiveContext>);
  return (next: object) =>
    act(() => {
      current = next;
      for (const changed of listeners) changed();
    });
}
