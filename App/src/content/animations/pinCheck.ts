import { circle, fill, group, lottie, moving, placed, still } from './lottie';

const DOT = 20;
const GAP = 20;

/** A dot that shrinks and grows again, each one a little later than the one before it. */
function dot(index: number, colour: string) {
  const start = 14 + index * 15;
  return group(
    circle(DOT),
    fill(colour),
    placed(
      still([DOT / 2 + index * (DOT + GAP), 25]),
      moving([start, [100, 100]], [start + 15, [60, 60]], [start + 30, [100, 100]]),
    ),
  );
}

const animation = (colour: string) =>
  lottie(
    { width: 4 * DOT + 3 * GAP, height: 50, frames: 104, perSecond: 60 },
    ...[0, 1, 2, 3].map((index) => dot(index, colour)),
  );

/** The dots of a PIN, in a wave while it is checked: in the colours that they have in each theme. */
export const pinCheck = { dark: animation('#FFFFFF'), light: animation('#121319') };
