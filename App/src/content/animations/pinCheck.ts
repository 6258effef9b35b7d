import { group, lottie, moving, placed, still } from './lottie';

const DOT = 20;
const GAP = 20;

/** A dot that rises and sinks again, each one a little later than the one before it. */
function dot(index: number, colour: readonly number[]) {
  const x = DOT / 2 + index * (DOT + GAP);
  const start = index * 8;
  return group(
    { ty: 'el', s: still([DOT, DOT]), p: still([0, 0]) },
    { ty: 'fl', c: still([...colour, 1]), o: still(100) },
    placed(moving([start, [x, 30]], [start + 12, [x, 12]], [start + 24, [x, 30]])),
  );
}

const animation = (...colour: readonly number[]) =>
  lottie(
    { width: 4 * DOT + 3 * GAP, height: 50, frames: 60, perSecond: 60 },
    ...[0, 1, 2, 3].map((index) => dot(index, colour)),
  );

/** The dots of a PIN, dancing while it is checked: in the colours that they have in each theme. */
export const pinCheck = { dark: animation(1, 1, 1), light: animation(0.071, 0.075, 0.098) };
