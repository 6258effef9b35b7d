/*
 * Checks with fake timers how many children `Stack` draws after each step. Each child is a single
 * letter, so the length of the page's text is the number drawn.
 */
import { act, render } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Stack } from './Stack';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const stack = (count: number) => (
  <Stack>
    {Array.from({ length: count }, (_, i) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: they never move
      <Text key={i}>x</Text>
    ))}
  </Stack>
);
const drawn = (after = 0) => {
  act(() => void vi.advanceTimersByTime(after));
  return document.body.textContent?.length;
};

test('a long list is drawn in steps, and the list that replaces it at once', () => {
  const { rerender } = render(stack(10));
  // Three at first, three more after 100 ms, then the rest in steps of 50 ms: 3, 6, 9, 10.
  expect([drawn(99), drawn(1), drawn(50), drawn(50)]).toEqual([3, 6, 9, 10]);
  rerender(stack(20));
  expect(drawn()).toBe(20);
});

test('a list that grows while it is being drawn continues from there', () => {
  const { rerender } = render(stack(5));
  rerender(stack(8));
  // The new length does not start the steps again.
  expect([drawn(), drawn(100), drawn(50)]).toEqual([3, 6, 8]);
});
