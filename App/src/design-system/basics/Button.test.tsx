/*
 * Checks which presses on Button reach its handler and which are held back. The tests find the
 * button by its role and click it, and those about timing move a fake clock. They leave
 * throttleDuration out, so the button's default of 1000 ms applies. A promise returned by the
 * handler holds presses back beyond that, until it settles.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Button } from './Button';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const press = () => fireEvent.click(screen.getByRole('button'));
/**
 * The async form also lets promise callbacks run, and act applies the state changes they cause
 * before the next step.
 */
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test('an order is sent once, whatever changes while it is under way', async () => {
  let answer = () => {};
  const order = vi.fn(() => new Promise<void>((done) => (answer = done)));
  // a screen that passes a new function and another title with every drawing
  const draw = (title: string) => <Button title={title} onClick={() => order()} />;
  const { rerender } = render(draw('Buy'));
  press();
  press();
  // Each wait is longer than the 1000 ms throttle, so only the unanswered promise can hold these
  // three presses back.
  for (const title of ['Sending', 'Still sending', 'Buy']) {
    rerender(draw(title));
    await wait(1500);
    press();
  }
  expect(order).toHaveBeenCalledTimes(1);

  answer();
  // Moves no time, but lets the button learn that the promise has settled.
  await wait(0);
  press();
  expect(order).toHaveBeenCalledTimes(2);
});

test('the second half of a double tap does not press a button that the first half has opened', async () => {
  const order = vi.fn();
  render(<Button title="Buy" onClick={order} />);
  // A click's detail is the browser's click count, so 2 stands for the second half of a double
  // tap. It is ignored 300 ms after the button appears, but counts at 1300 ms.
  const tap = (detail: number) => fireEvent.click(screen.getByRole('button'), { detail });
  await wait(300);
  tap(2);
  expect(order).not.toHaveBeenCalled();
  tap(1);
  expect(order).toHaveBeenCalledOnce();
  await wait(1000);
  tap(2);
  expect(order).toHaveBeenCalledTimes(2);
});

test('a failure is reported, and the button can be pressed again', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  // Fails once by rejection and once by a direct throw; the third call succeeds.
  const onClick = vi
    .fn()
    .mockRejectedValueOnce(new Error('no funds'))
    .mockImplementationOnce(() => {
      throw new Error('no price');
    });
  render(<Button title="Buy" onClick={onClick} />);
  for (let i = 0; i < 3; i++) {
    press();
    await wait(1000);
  }
  expect(onClick).toHaveBeenCalledTimes(3);
  expect(warn.mock.calls.join()).toMatch(/no funds.*no price/s);
});

test('presses in quick succession count once, also when each meets a new handler', async () => {
  const handled: number[] = [];
  const draw = (n: number) => <Button title="Buy" onClick={() => void handled.push(n)} />;
  const { rerender } = render(draw(0));
  // Presses fall at 0, 300, 600 and 1100 ms. The last counts although the ignored one at 600 is
  // only 500 ms old, so ignored presses must not restart the throttle.
  for (const n of [0, 1, 2, 3]) {
    rerender(draw(n));
    press();
    await wait(n === 2 ? 500 : 300);
  }
  expect(handled).toEqual([0, 3]);
});

test.each<[boolean, ComponentProps<typeof Button>]>([
  [true, {}],
  [false, { disabled: true }],
  [false, { isLoading: true }],
  [true, { isHaveProgressBar: true }],
  [true, { isHaveProgressBar: true, progressBarPercentage: 0 }],
  [false, { isHaveProgressBar: true, progressBarPercentage: 90 }],
  [false, { isHaveProgressBar: true, progressBarPercentage: 0, disabled: true }],
  [false, { isHaveProgressBar: true, progressBarPercentage: 0, isLoading: true }],
])('takes a press: %s, with %o', (takes, props) => {
  const onClick = vi.fn();
  render(<Button title="Buy" onClick={onClick} {...props} />);
  press();
  expect(onClick).toHaveBeenCalledTimes(Number(takes));
  expect((screen.getByRole('button') as HTMLButtonElement).disabled).toBe(!takes);
});
