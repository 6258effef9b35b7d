import { Dimensions, type View } from 'react-native';

/** Screens above and below the visible one that count as near. */
export const MARGIN = 2;

/**
 * Tells when a view comes near the screen and when it is far from it again. A phone does not say that something
 * was scrolled: the view's place is looked up, often enough for the fastest fling.
 */
export function watchNear(view: View, changed: (isNear: boolean) => void): () => void {
  const timer = setInterval(() => {
    const { top, bottom, height } = view.getBoundingClientRect();
    const screen = Dimensions.get('window').height;
    // a view without a height is hidden, not moved
    if (height) changed(bottom > -MARGIN * screen && top < (1 + MARGIN) * screen);
  }, 100);
  return () => clearInterval(timer);
}
