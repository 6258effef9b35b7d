/*
 * Checks how the countdown completes, loops, stops and is reset. The tests move a fake clock with
 * shown and compare the text of the whole document, so other text on the page would break them.
 */
import { act, render } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CountdownTimer, CountdownTimerText, resetTimer } from './CountdownTimer';

// The countdown reckons its end from Date.now, which the fake timers replace too, so date and
// timers advance together.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * Moves the clock inside act, so that React has applied the updates before the text is read.
 * Without an argument it reads what is drawn now.
 */
const shown = (seconds = 0) => {
  act(() => void vi.advanceTimersByTime(seconds * 1000));
  return document.body.textContent;
};

test('it completes once and stays at 0', () => {
  const onCompletion = vi.fn();
  render(<CountdownTimer startVal={3} onCompletion={onCompletion} />);
  expect([shown(), shown(1), shown(2), shown(9)]).toEqual(['3', '2', '0', '0']);
  expect(onCompletion).toHaveBeenCalledOnce();
});

test('it completes at once when there is nothing to count', () => {
  const onCompletion = vi.fn();
  render(<CountdownTimer startVal={0} onCompletion={onCompletion} />);
  expect(onCompletion).toHaveBeenCalledOnce();
});

test('a looped countdown starts again and never completes', () => {
  const onCompletion = vi.fn();
  render(<CountdownTimer startVal={3} isLooped onCompletion={onCompletion} />);
  // The first value takes the place of 0: after 2 seconds 1 is left, after 3 a new round shows 3,
  // and after 4 it shows 2.
  expect([shown(2), shown(1), shown(1)]).toEqual(['1', '3', '2']);
  expect(onCompletion).not.toHaveBeenCalled();
});

test('a stopped countdown shows its first value, and starts again from there', () => {
  const { rerender } = render(<CountdownTimerText startVal={60} />);
  expect(shown(43)).toBe('17');
  rerender(<CountdownTimerText startVal={60} stopTimer />);
  expect([shown(), shown(5)]).toEqual(['60', '60']);
  rerender(<CountdownTimerText startVal={60} />);
  expect([shown(), shown(1)]).toEqual(['60', '59']);
});

test('reset, it begins anew, also after its end', () => {
  const onCompletion = vi.fn();
  render(<CountdownTimer startVal={3} onCompletion={onCompletion} />);
  const told = vi.fn();
  expect(shown(5)).toBe('0');
  // The clock stands at 5 seconds, past the end at 3. The reset puts the new end at 8, which is
  // why onCompletion is called a second time.
  act(() => resetTimer(told));
  expect([shown(), shown(1), shown(2)]).toEqual(['3', '2', '0']);
  expect([told, onCompletion].map(({ mock }) => mock.calls.length)).toEqual([1, 2]);
});
