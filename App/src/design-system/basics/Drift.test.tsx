/*
 * Renders Drift with reduced motion off and on, and counts how often its content is drawn.
 */
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { Drift } from './Drift';

/**
 * Vitest lifts vi.mock above the imports, so the function that its factory uses has to be hoisted
 * as well.
 */
const isReduced = vi.hoisted(() => vi.fn());
vi.mock('react-native-reanimated', async (original) => ({
  ...(await original<object>()),
  useReducedMotion: isReduced,
}));

test.each([
  [false, 2],
  [true, 1],
])('with reduced motion (%s) a row without an end is drawn %d times', (reduced, copies) => {
  isReduced.mockReturnValue(reduced);
  render(
    <Drift duration={1000}>
      <Text>Bitcoin</Text>
    </Drift>,
  );
  expect(screen.getAllByText('Bitcoin')).toHaveLength(copies);
});
