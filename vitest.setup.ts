import { cleanup, configure } from '@testing-library/react';
import { afterAll, afterEach, expect, vi } from 'vitest';
import { quickStyles } from './App/src/testing/quickStyles';

const sandboxes = process.env.SANDBOXES!.split(',');
process.env.EXPO_PUBLIC_API = sandboxes[Number(process.env.VITEST_POOL_ID) % sandboxes.length];

// jsdom has no layout and no media queries
window.matchMedia ??= ((query: string) => ({
  matches: false,
  media: query,
  addEventListener() {},
  removeEventListener() {},
  addListener() {},
  removeListener() {},
})) as never;

globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

// jsdom's frames stand still for good once a test has stopped the clock, and packages keep the function that they meet first
vi.useRealTimers();
const { setTimeout, clearTimeout } = globalThis;
window.requestAnimationFrame = (draw) => Number(setTimeout(() => draw(performance.now()), 16));
window.cancelAnimationFrame = (frame) => clearTimeout(frame);

Element.prototype.setPointerCapture ??= () => {};
Element.prototype.releasePointerCapture ??= () => {};
Element.prototype.hasPointerCapture ??= () => false;

// jsdom loads no fonts, so the app would wait for them for ever
vi.mock('expo-font', () => ({ useFonts: () => [true, null] }));
// the animation player draws on a canvas, which jsdom lacks
vi.mock('@/core/platform/Animation', () => ({ Animation: () => null }));

// what the vendors' packages would be told stands in `recorded()`
vi.mock('@/core/platform/vendors/lateSdk', () => ({ lateSdk: () => () => {} }));

quickStyles();

// long enough for the busiest machine: nobody waits for so long but a test that fails
const timeout = 60_000;
configure({ asyncUtilTimeout: timeout });
const { waitFor } = vi;
if (waitFor.name === 'waitFor')
  vi.waitFor = function patient(check) {
    return waitFor(check, { timeout });
  };

// own modules start afresh for every test file; packages stay loaded
vi.resetModules();
// modules that arrive after the reset would be mixed with those of the next file
afterAll(() => vi.dynamicImportSettled());

afterEach(() => {
  cleanup();
  // the files of one process share the page
  document.body.replaceChildren();
  localStorage.clear();
  sessionStorage.clear();
  // as in a page that a browser has just opened
  history.replaceState(null, '');
});

// the app may hide that the backend has refused a request
const { fetch } = globalThis;
afterAll(async () => {
  const answer = await fetch(`${process.env.EXPO_PUBLIC_API}/sandbox/misfits`, { method: 'DELETE' });
  expect(await answer.json(), 'requests that the sandbox does not take').toEqual([]);
});
