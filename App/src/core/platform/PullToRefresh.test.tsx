import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { PullToRefresh } from './PullToRefresh';

test('a pull refreshes a list only when the list and the page around it stand at their start', () => {
  const onRefresh = vi.fn();
  render(
    <div data-testid="page">
      <PullToRefresh isRefreshing={false} onRefresh={onRefresh} colour="white">
        <Text>List</Text>
      </PullToRefresh>
    </div>,
  );
  const pull = (way: number) => {
    const at = (pageY: number) => {
      const touches = [{ pageY, identifier: 0 }];
      return { touches, changedTouches: touches };
    };
    const list = screen.getByText('List');
    // a slow browser draws nothing before the finger has left
    act(() => {
      fireEvent.touchStart(list, at(100));
      fireEvent.touchMove(list, at(100 + way));
      fireEvent.touchEnd(list, { ...at(100 + way), touches: [] });
    });
  };
  pull(80);
  expect(onRefresh).not.toHaveBeenCalled();
  pull(160);
  expect(onRefresh).toHaveBeenCalledTimes(1);
  screen.getByTestId('page').scrollTop = 40;
  pull(160);
  expect(onRefresh).toHaveBeenCalledTimes(1);
});
