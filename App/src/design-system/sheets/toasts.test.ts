import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  addToastHost,
  closeToast,
  forgetOwed,
  hideToast,
  makeWay,
  type ShownToast,
  showToast,
  type ToastOptions,
  withholdOwed,
} from './toasts';

let screen: string | undefined;
const see = (toast: ShownToast | undefined) => {
  screen = toast?.props?.title;
};
const show = (title: string, options?: ToastOptions) => showToast({ ...options, props: { title } });

let leave: () => void;
beforeEach(() => {
  vi.useFakeTimers();
  leave = addToastHost(see);
});
afterEach(() => {
  forgetOwed();
  hideToast();
  leave();
  vi.useRealTimers();
});

/** What is on screen after so many milliseconds more. */
const after = (ms: number) => {
  vi.advanceTimersByTime(ms);
  return screen;
};

test('a toast stays two seconds, or as long as it asks for', () => {
  show('Copied');
  expect(after(1999)).toBe('Copied');
  expect(after(1)).toBeUndefined();
  for (const visibilityTime of [6000, '6000']) {
    show('Paid', { visibilityTime });
    expect(after(5999)).toBe('Paid');
    expect(after(1)).toBeUndefined();
  }
});

test('each of several toasts is seen, and the last one for its whole time', () => {
  show('Saved', { visibilityTime: 6000 });
  show('Sent');
  show('Paid');
  expect(after(1499)).toBe('Saved');
  expect(after(1)).toBe('Sent');
  expect(after(1500)).toBe('Paid');
  expect(after(1999)).toBe('Paid');
  expect(after(1)).toBeUndefined();
});

test('a toast makes way once it could be read, unless it stays until the user closes it', () => {
  show('Paid', { visibilityTime: 6000 });
  makeWay();
  expect(after(1499)).toBe('Paid');
  expect(after(1)).toBeUndefined();
  show('Paid', { visibilityTime: 6000 });
  after(2000);
  makeWay();
  expect(after(0)).toBeUndefined();
  show('No connection', { autoHide: false });
  makeWay();
  expect(after(6000)).toBe('No connection');
  closeToast();
});

test('a toast that has been seen for long gives way at once', () => {
  show('Saved', { visibilityTime: 6000 });
  after(4000);
  show('Paid');
  expect(after(0)).toBe('Paid');
});

test('the same words are not shown twice, but longer', () => {
  show('Copied');
  after(1800);
  show('Copied');
  expect(after(1999)).toBe('Copied');
  expect(after(1)).toBeUndefined();
});

test('a toast that stays makes room for the others and comes back', () => {
  show('Open the app', { autoHide: false });
  expect(after(60_000)).toBe('Open the app');
  show('Copied');
  expect(screen).toBe('Copied');
  expect(after(2000)).toBe('Open the app');
  closeToast();
  expect(screen).toBeUndefined();
});

test('hiding also removes the waiting toasts', () => {
  show('Saved');
  show('Sent');
  hideToast();
  expect(after(0)).toBeUndefined();
  expect(after(5000)).toBeUndefined();
});

test('an owed toast stays until the user could read it, even when the others are hidden', () => {
  show('Paid', { isOwed: true, visibilityTime: 6000 });
  show('Copied');
  show('Sent', { isOwed: true });
  after(100);
  hideToast();
  expect(after(1399)).toBe('Paid');
  expect(after(1)).toBe('Sent');
  after(1500);
  hideToast();
  expect(screen).toBeUndefined();
});

test('on a locked phone, owed toasts wait until it is unlocked', () => {
  show('Paid', { isOwed: true });
  withholdOwed(true);
  show('Sold', { isOwed: true });
  show('Wrong PIN');
  expect(after(0)).toBe('Wrong PIN');
  expect(after(60_000)).toBeUndefined();
  withholdOwed(false);
  expect(after(0)).toBe('Paid');
  expect(after(1500)).toBe('Sold');

  withholdOwed(true);
  forgetOwed();
  withholdOwed(false);
  expect(after(0)).toBeUndefined();
});

test('the time of a toast only runs while it is visible', () => {
  show('Paid', { isOwed: true, visibilityTime: 6000 });
  after(1000);
  leave();
  after(60_000);
  hideToast();
  leave = addToastHost(see);
  expect(after(4999)).toBe('Paid');
  expect(after(1)).toBeUndefined();
});

test.each(['success', 'constructor'])('a toast of the type %s shows nothing', (type) => {
  show('Copied', { type: type as 'success' });
  expect(screen).toBeUndefined();
});

test('the newest host shows the toast, and returns it when it is removed', () => {
  show('Copied');
  const sheet = vi.fn();
  const close = addToastHost(sheet);
  expect(screen).toBeUndefined();
  expect(sheet).toHaveBeenLastCalledWith(expect.objectContaining({ props: { title: 'Copied' } }));
  close();
  expect(screen).toBe('Copied');
});
