import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { pressOn } from '@/testing/user';
import { SwipeButton } from './SwipeButton';

vi.mock('@/core/react/useWidth', () => ({ useWidth: () => 480 }));

const button = () => screen.getByRole('button', { name: 'Pay ₹500' });
const isBusy = () => button().getAttribute('aria-busy') === 'true';

/**
 * Drags the knob by so many pixels with a mouse and releases it. With "pointerCancel", something else takes over the
 * drag.
 */
function swipe(distance: number, end: 'pointerUp' | 'pointerCancel' = 'pointerUp') {
  const knob = button().previousElementSibling!.lastElementChild!.firstElementChild!;
  const at = (clientX: number) => ({ clientX, clientY: 0, pointerId: 1, pointerType: 'mouse', button: 0 });
  act(() => {
    fireEvent.pointerDown(knob, at(0));
    for (const part of [0.5, 1]) fireEvent.pointerMove(knob, at(distance * part));
    fireEvent[end](knob, at(distance));
  });
}

// the button is 448 wide, and its knob can go 394
test.each([
  ['too short', 312, 0],
  ['long enough', 313, 1],
  ['past the end', 900, 1],
  ['to the left', -50, 0],
])('a swipe that is %s', async (_, distance, times) => {
  const onClick = vi.fn();
  render(<SwipeButton title="Pay ₹500" onClick={onClick} />);
  swipe(distance);
  await act(async () => {});
  expect(onClick).toHaveBeenCalledTimes(times);
});

test('a swipe runs its action once, and can be repeated when the action has finished', async () => {
  let finish = () => {};
  const onClick = vi.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  render(<SwipeButton title="Pay ₹500" onClick={onClick} />);
  swipe(394, 'pointerCancel');
  expect(isBusy()).toBe(false);
  swipe(394);
  await waitFor(() => expect(isBusy()).toBe(true));
  expect(button()).toHaveProperty('disabled', false);
  swipe(394);
  fireEvent.click(button());
  finish();
  await waitFor(() => expect(isBusy()).toBe(false));
  swipe(-10);
  expect(onClick).toHaveBeenCalledTimes(1);

  // the keyboard and a screen reader press it
  await pressOn(button());
  expect(onClick).toHaveBeenCalledTimes(2);
});

test('the owner can keep the button busy or disable it', async () => {
  const onClick = vi.fn();
  const pay = (state: object) => <SwipeButton title="Pay ₹500" onClick={onClick} {...state} />;
  const { rerender } = render(pay({ progressBarPercentage: 40 }));
  const attempt = async () => {
    swipe(394);
    await pressOn(button());
  };
  expect(isBusy()).toBe(true);
  await attempt();
  rerender(pay({ progressBarPercentage: 0, disabled: true }));
  expect(isBusy()).toBe(false);
  await attempt();
  await act(async () => {});
  expect(onClick).not.toHaveBeenCalled();
  rerender(pay({}));
  await attempt();
  await waitFor(() => expect(onClick).toHaveBeenCalledTimes(1));
});
