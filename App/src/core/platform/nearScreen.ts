import { Dimensions, type View } from 'react-native';

/** Screens above and below the visible one that count as near. */
export const MARGIN = 2;

const looks = new Set<(screen: number) => void>();
let timer: ReturnType<typeof setInterval> | undefined;

function lookAtAll() {
  const { height } = Dimensions.get('window');
  for (const look of looks) look(height);
}

/**
 * Tells when a view comes near the screen and when it is far from it again. A phone does not say that something
 * was scrolled: the places of the views are looked up, often enough for the fastest fling.
 */
export function watchNear(view: View, changed: (isNear: boolean) => void): () => void {
  const look = (screen: number) => {
    const { top, bottom, height } = view.getBoundingClientRect();
    // a view without a height is hidden, not moved
    if (height) changed(bottom > -MARGIN * screen && top < (1 + MARGIN) * screen);
  };
  looks.add(look);
  timer ??= setInterval(lookAtAll, 100);
  return () => {
    looks.delete(look);
    if (looks.size) return;
    clearInterval(timer);
    timer = undefined;
  };
}
