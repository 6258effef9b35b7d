import { useState } from 'react';
import { type Child, withProps } from '@/design-system/frame/children';

/**
 * Makes slides as high as the tallest of them. That one keeps its own height, so that it may still grow; the others get
 * its height as a property, and are not measured again.
 */
export function useTallest(slides: readonly Child[], start = 0) {
  const [tallest, setTallest] = useState({ index: -1, height: start });
  const measured = (index: number) => (height: number) => {
    if (tallest.index !== -1 && tallest.index !== index) return;
    setTallest((known) => (height > known.height ? { index, height } : known));
  };
  const { index, height } = tallest;
  const equal = slides.map((slide, i) =>
    index === -1 || i === index ? slide : withProps(slide, { height }),
  );
  return { height, slides: equal, measured };
}
