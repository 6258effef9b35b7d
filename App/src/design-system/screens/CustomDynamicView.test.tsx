/*
 * Draws the view with fake timers and reads its text before and after the footer's delay.
 */
import { act, render } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CustomDynamicView } from './CustomDynamicView';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('empty children count as header or footer, and the footer appears a second later', () => {
  // Six children: null and 'top' fall to the header, 'a' and 'b' to the body, 'end' and 'stray' to
  // the footer. The bare string takes a place but is not drawn.
  const page = [null, ...['top', 'a', 'b', 'end'].map((word) => <Text key={word}>{word}</Text>), 'stray'];
  const { container } = render(
    <CustomDynamicView stickyHeaderIndex={2} stickyFooterIndex={2}>
      {page}
    </CustomDynamicView>,
  );
  expect(container.textContent).toBe('topab');
  act(() => vi.advanceTimersByTime(1000));
  expect(container.textContent).toBe('topabend');
});
