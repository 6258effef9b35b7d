/*
 * Runs saveFile with fetch, window.open and the click on a link replaced, and compares its result
 * and the title of the toast with what each outcome should give.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { addToastHost, hideToast } from '@/design-system/sheets/toasts';
import { saveFile } from './downloads';

afterEach(() => vi.restoreAllMocks());

const answer = (status: number) => () => Promise.resolve(new Response('', { status }));
const fails = () => Promise.reject(new TypeError('Failed to fetch'));
const note = 'https://files.example.org/note.pdf';

// The third and fourth rows fail in fetch alike; whether window.open returns a window decides
// between no toast and an error toast.
test.each([
  ['that arrives is saved', note, answer(200), 'Downloaded Successfully'],
  ['that is refused', note, answer(404), 'The file could not be fetched (404)'],
  ['that the browser shows instead says so itself', note, fails, undefined, window],
  ['that no window opens for', note, fails, 'The file could not be fetched'],
  ['without an address', '', answer(200), 'There is no file to download'],
])('a file %s', async (_, address, fetched, told, opened: Window | null = null) => {
  vi.spyOn(globalThis, 'fetch').mockImplementation(fetched);
  vi.spyOn(window, 'open').mockReturnValue(opened);
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(() => {});
  URL.createObjectURL = () => 'blob:note';
  let shown: string | undefined;
  const leave = addToastHost((toast) => {
    shown = toast?.props?.title;
  });
  // Only a saved file gives true: one that the browser shows in a window gives false, though no
  // error is told.
  expect(await saveFile(address, 'note_', 'pdf')).toBe(told === 'Downloaded Successfully');
  expect(shown).toBe(told);
  hideToast();
  leave();
});
