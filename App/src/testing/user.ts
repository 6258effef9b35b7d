import { act, fireEvent, screen } from '@testing-library/react';
import { afterAll } from 'vitest';

/**
 * A button takes one press a second, and an order's only after the user could read it. No test waits for that: for the
 * app, a second passes before each press.
 */
let skipped = 0;
const now = performance.now.bind(performance);
performance.now = () => now() + skipped;
afterAll(() => void Reflect.deleteProperty(performance, 'now'));

/** What the user knows by this name, as soon as it is there. */
const named = async <T extends HTMLElement>(role: string, name: string | RegExp) =>
  // with a clock that stands still, nothing can be waited for
  screen.queryByRole<T>(role, { name }) ?? screen.findByRole<T>(role, { name });

/** Presses this element, once the user has seen it for a while. */
export async function pressOn(element: Element) {
  // a button that has just been switched on takes presses a moment after it looks so
  await new Promise((done) => setImmediate(done));
  skipped += 1000;
  await act(async () => void fireEvent.click(element));
}

/** Presses a button, or something else that takes a press. */
export const press = async (name: string | RegExp, role = 'button') => pressOn(await named(role, name));

/** The text field of that name. */
export const field = (name: string | RegExp) => named<HTMLInputElement>('textbox', name);

/** Replaces the text in a field. */
export const fill = async (name: string | RegExp, value: string) =>
  void fireEvent.change(await field(name), { target: { value } });
