import type { View } from 'react-native';

export const MARGIN = 2;

const callbacks = new WeakMap<Element, (isNear: boolean) => void>();
let observer: IntersectionObserver | undefined;

function observe() {
  const margin = `${MARGIN * 100}%`;
  // the first margin counts at the edge of the window, the second inside whatever scrolls
  const options: IntersectionObserverInit & { scrollMargin: string } = {
    rootMargin: margin,
    scrollMargin: margin,
  };
  return new IntersectionObserver((entries) => {
    // a view without a height is hidden, not moved
    for (const { target, isIntersecting, boundingClientRect } of entries)
      if (boundingClientRect.height) callbacks.get(target)?.(isIntersecting);
  }, options);
}

export function watchNear(view: View, changed: (isNear: boolean) => void): () => void {
  // this browser cannot tell, so everything counts as near
  if (!('IntersectionObserver' in globalThis)) {
    changed(true);
    return () => {};
  }
  const element = view as unknown as Element;
  observer ??= observe();
  callbacks.set(element, changed);
  observer.observe(element);
  return () => observer?.unobserve(element);
}
