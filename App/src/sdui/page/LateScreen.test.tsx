import { act, fireEvent, render, screen } from '@testing-library/react';
import { createElement } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { NumKeypad } from '@/design-system/fields/NumKeypad';
import { screensOf } from './LateScreen';

afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const pass = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test('a screen whose file is slow says so, one that does not come can be tried again, and then it stays', async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
  let arrive = (_: { Fees: () => string }) => {};
  const load = () => new Promise<{ Fees: () => string }>((resolve) => (arrive = resolve));
  const getComponent = screensOf(load)('Fees');
  const open = () => render(createElement(getComponent()));

  const { unmount } = open();
  await pass(290);
  expect(screen.queryByRole('progressbar')).toBeNull();
  await pass(20);
  expect(screen.getByRole('progressbar')).toBeTruthy();

  // the file neither comes nor fails, as on a bad line
  await pass(30_000);
  fireEvent.click(screen.getByText('Try again'));
  await pass(0);
  expect(screen.queryByText('Try again')).toBeNull();
  await act(async () => arrive({ Fees: () => 'All fees' }));
  expect(screen.getByText('All fees')).toBeTruthy();

  unmount();
  open();
  expect(screen.getByText('All fees')).toBeTruthy();
});

test('digits that are typed while a screen is on its way reach its keypad', async () => {
  const typed: unknown[] = [];
  const Pin = () => createElement(NumKeypad, { onChange: (key: string) => typed.push(key) });
  let arrive = () => {};
  const load = () => new Promise<{ Pin: typeof Pin }>((resolve) => (arrive = () => resolve({ Pin })));
  render(createElement(screensOf(load)('Pin')()));
  await act(async () => {});
  for (const key of ['1', '2', 'Enter']) fireEvent.keyDown(document.body, { key });
  await act(async () => arrive());
  await vi.waitFor(() => expect(typed).toEqual(['1', '2']));
});
