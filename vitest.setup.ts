import { cleanup, configure } from '@testing-library/react';
import { afterEach, vi } from 'vitest';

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
Element.prototype.setPointerCapture ??= () => {};
Element.prototype.releasePointerCapture ??= () => {};
Element.prototype.hasPointerCapture ??= () => false;

// jsdom loads no fonts, so the app would wait for them for ever
vi.mock('expo-font', () => ({ useFonts: () => [true, null] }));
// the animation player draws on a canvas, which jsdom lacks
vi.mock('@/core/platform/Animation', () => ({ Animation: () => null }));

configure({ asyncUtilTimeout: 5000 });

// own modules start afresh for every test file; packages stay loaded
vi.resetModules();

afterEach(() => {
  cleanup();
  // the files of one process share the page
  document.body.replaceChildren();
  localStorage.clear();
  sessionStorage.clear();
});
