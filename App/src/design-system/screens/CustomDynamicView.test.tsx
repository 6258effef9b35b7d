import { act, render } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CustomDynamicView } from './CustomDynamicView';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('empty children keep the places of header and footer, which comes a second later', () => {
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
