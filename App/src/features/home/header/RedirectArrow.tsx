import { group, lines, lottie, moving, placed, still } from '@/content/animations/lottie';
import { Animation } from '@/core/platform/Animation';
import { useFocused } from '@/core/react/focus';

const SIZE = 38;

/** An arrow that leaves its corner and comes to rest in it again. */
const arrow = lottie(
  { width: SIZE, height: SIZE, frames: 45 },
  group(
    lines([
      [-6, 6],
      [6, -6],
      [-3, -6],
      [6, -6],
      [6, 3],
    ]),
    { ty: 'st', c: still([0.42, 0.57, 0.99]), o: still(100), w: still(2.5), lc: 2, lj: 2 },
    placed(moving([0, [14, 24]], [22, [23, 15]], [44, [19, 19]])),
  ),
);

/** Points out a way to another page, once for each visit. */
export function RedirectArrow() {
  const isFocused = useFocused();
  return (
    <Animation
      key={String(isFocused)}
      source={arrow}
      autoPlay={isFocused}
      loop={false}
      speed={0.7}
      style={{ width: SIZE, height: SIZE, alignSelf: 'center' }}
    />
  );
}
