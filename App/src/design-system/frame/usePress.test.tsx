/*
 * These tests drive the press hook through real controls and a fake clock that is moved by hand,
 * so each limit can be met to the millisecond. Most cases render a control, let time pass, click,
 * and then look at the handler, the busy mark or the opacity. What decides is how long the control
 * has been mounted with the same words, and whether the click looks like one by finger or by key.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactElement } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { comesToFront, keysMayMiss } from '@/core/react/inFront';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Pills } from '@/design-system/basics/Pills';
import { CheckBox } from '@/design-system/fields/CheckBox';
import { ifRead } from './usePress';

beforeEach(() => {
  // The clock must be faked before the two calls below, because the hook compares the times they
  // leave behind with its own clock.
  vi.useFakeTimers();
  // the clock begins anew with each test
  comesToFront();
  keysMayMiss();
});
afterEach(() => void vi.useRealTimers());

/**
 * The asynchronous form also lets promise callbacks run, so a wait of 0 is enough to see the end
 * of some work. Inside act, the state changes that follow are drawn before the next check.
 */
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

test.each<[string, (onClick: () => unknown) => ReactElement]>([
  ['button', (onClick) => <Button title="Save" onClick={onClick} />],
  ['button', (onClick) => <Pills label="Save" onClick={onClick} />],
  ['button', (onClick) => <Card accessibilityLabel="Save" onClick={onClick} />],
  ['checkbox', (onClick) => <CheckBox label="Save" onClick={onClick} />],
])('a %s shows that its work takes long, and when it is done', async (role, control) => {
  // The click creates the promise and puts its resolver here, so calling this before the click
  // would settle nothing.
  let answer = () => {};
  render(control(() => new Promise<void>((done) => (answer = done))));
  const isBusy = () => screen.getByRole(role).getAttribute('aria-busy') === 'true';
  fireEvent.click(screen.getByRole(role));
  // The busy mark is due 300 ms after the press: 299 must not show it yet, and one more must.
  await wait(299);
  expect(isBusy()).toBe(false);
  await wait(1);
  expect(isBusy()).toBe(true);
  answer();
  await wait(0);
  expect(isBusy()).toBe(false);
});

/**
 * A click with a detail above 0 counts as one by finger. With 0 it counts as a key, and only then
 * does the hook look at the last miss for keys.
 */
const finger = { detail: 1 };
const key = { detail: 0 };
type Draw = (title: string, id?: string) => void;

// The change comes at 1000, so the button counts as read from 1700 on. The press at 1000 lacks 700
// ms, the one at 1600 lacks 100, and the one at 1700 goes through. Presses that were turned away
// do not start the wait anew.
test.each([
  ['has taken the place of another', finger, (draw: Draw) => draw('Delete', 'new')],
  ['says something else than before', finger, (draw: Draw) => draw('Buy for ₹500')],
  ['was covered until now', finger, comesToFront],
  ['was just given the focus', key, keysMayMiss],
])('a press is not meant for a button that %s', async (_, way, change) => {
  const buy = vi.fn();
  // Another id is another key, so React mounts a new button even though its title stays the same.
  // Without an id, the same button only gets other words.
  const button = (title: string, id?: string) => (
    <Button key={id} title={title} throttleDuration={0} onClick={ifRead(buy)} />
  );
  const { rerender } = render(button('Delete'));
  const draw: Draw = (title, id) => rerender(button(title, id));
  const press = () => fireEvent.click(screen.getByRole('button'), way);
  await wait(1000);
  change(draw);
  press();
  await wait(600);
  press();
  expect(buy).not.toHaveBeenCalled();
  await wait(100);
  press();
  expect(buy).toHaveBeenCalledOnce();
});

// Without their figures both titles read "Buy for ₹", so the words still count as seen since 0,
// and 1000 ms are more than the 700 needed.
test('a price that moves does not make a button another one', async () => {
  const buy = vi.fn();
  const button = (price: string) => <Button title={`Buy for ₹${price}`} onClick={ifRead(buy)} />;
  const { rerender } = render(button('500'));
  await wait(1000);
  rerender(button('1,501.20'));
  fireEvent.click(screen.getByRole('button'), finger);
  expect(buy).toHaveBeenCalledOnce();
});

// The press at 500 comes 200 ms too early, so the card looks held back until 700: still at 600, no
// longer at 700. The async handler asks ifRead before any await, while the press is still being
// handled.
test('a press that did not count is seen until the next one can', async () => {
  render(<Card accessibilityLabel="Delete" onClick={async () => ifRead(() => {})()} />);
  const card = screen.getByRole('button');
  await wait(500);
  fireEvent.click(card, finger);
  await wait(100);
  expect(card.style.opacity).not.toBe('');
  await wait(100);
  expect(card.style.opacity).toBe('');
});
