import { useSyncExternalStore } from 'react';

const viewport = typeof window === 'undefined' ? null : window.visualViewport;

function watch(changed: () => void) {
  for (const event of ['resize', 'scroll']) viewport?.addEventListener(event, changed);
  return () => {
    for (const event of ['resize', 'scroll']) viewport?.removeEventListener(event, changed);
  };
}

/** A browser does not tell of its keyboard, but shows less of the page while it is open, as it does when zoomed. */
function top(): number {
  if (!viewport || viewport.scale > 1) return Number.POSITIVE_INFINITY;
  const end = Math.round(viewport.offsetTop + viewport.height);
  return end < document.documentElement.clientHeight ? end : Number.POSITIVE_INFINITY;
}

export const useKeyboardTop = () => useSyncExternalStore(watch, top, () => Number.POSITIVE_INFINITY);

export const isKeyboardOpen = () => top() !== Number.POSITIVE_INFINITY;

const inView = {
  onLayout() {
    const field = document.activeElement;
    if (!(field instanceof HTMLElement) || !field.matches('input, textarea')) return;
    field.style.scrollMargin = '16px';
    field.scrollIntoView({ block: 'nearest' });
  },
};
export const useFieldInView = () => inView;
