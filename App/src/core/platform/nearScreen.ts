import { Dimensions, type ScaledSize, type View } from 'react-native';

/** Screens on each side of the visible one that count as near. */
export const MARGIN = 2;

const looks = new Set<(screen: ScaledSize) => void>();
let timer: ReturnType<typeof setInterval> | undefined;

function lookAtAll() {
  const screen = Dimensions.get('window');
  for (const look of looks) look(screen);
}

/**
 * Tells when a view comes near the screen and when it is far from it again. A phone does not say that something
 * was scrolled: the places of the views are looked up, often enough for the fastest fling.
 */
export function watchNear(view: View, changed: (isNear: boolean) => void): () => void {
  const isNear = (start: number, end: number, screen: number) =>
    end > -MARGIN * screen && start < (1 + MARGIN) * screen;
  const look = (screen: ScaledSize) => {
    const { top, bottom, left, right, height } = view.getBoundingClientRect();
    // a view without a height is hidden, not moved
    if (height) changed(isNear(top, bottom, screen.height) && isNear(left, right, screen.width));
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
