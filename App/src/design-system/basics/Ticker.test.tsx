import { act, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { screenForTest } from '@/testing/screen';
import { Ticker } from './Ticker';

test('entries take turns, and rest while their screen is covered', () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const { wrapper, cover } = screenForTest();
  const entries = ['One', 'Two', 'Three'].map((word) => <Text key={word}>{word}</Text>);
  render(<Ticker height={30} entries={entries} />, { wrapper });
  const seen: number[] = [];
  const look = (ms = 0) => {
    act(() => void vi.advanceTimersByTime(ms));
    const moved = screen.getByText('One').parentElement?.style.transform;
    seen.push(Number(/[\d.]+/.exec(moved ?? '')?.[0]));
  };
  look();
  look(2000);
  cover(true);
  look(60_000);
  cover(false);
  look(2000);
  look(2000);
  expect(seen).toEqual([0, 30, 30, 60, 0]);
});
