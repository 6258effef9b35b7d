import { circle, fill, group, lines, lottie, moving, part, placed, steady, still, stroke } from './lottie';

/** How a trade ended, over the whole screen: a sign that appears in its middle and rises to make room for the words. */

type Points = readonly (readonly [x: number, y: number])[];

/** Drawn from its first point to the last. */
const drawn = (points: Points, from: number) =>
  group(
    lines(points),
    part(still(0), moving([from, [0]], [from + 12, [100]])),
    stroke('#FFFFFF', 20),
    placed(),
  );
const hand = (points: Points, turn: object) =>
  group(lines(points), stroke('#FFFFFF', 18), placed(still([0, 0]), still([100, 100]), turn));

const tick = drawn(
  [
    [-48, 4],
    [-15, 37],
    [52, -33],
  ],
  12,
);
const cross = [
  drawn(
    [
      [-36, -36],
      [36, 36],
    ],
    12,
  ),
  drawn(
    [
      [36, -36],
      [-36, 36],
    ],
    18,
  ),
];
const clock = [
  hand(
    [
      [0, 0],
      [0, -58],
    ],
    steady([0, [0]], [90, [360]]),
  ),
  hand(
    [
      [0, 0],
      [38, 0],
    ],
    steady([0, [0]], [90, [30]]),
  ),
];
/** Three dots, the sign of an order that takes longer. */
const dots = [-52, 0, 52].map((x, i) =>
  group(
    circle(30, [x, 0]),
    fill('#FFFFFF'),
    placed(undefined, undefined, undefined, moving([10 + i * 8, [0]], [18 + i * 8, [100]])),
  ),
);

const scene = (colour: string, ...sign: readonly object[]) =>
  lottie(
    { width: 1080, height: 1920, frames: 90 },
    group(
      ...sign,
      group(circle(224), fill(colour), placed()),
      group(
        circle(300),
        stroke(colour, 10),
        placed(undefined, moving([10, [75, 75]], [40, [150, 150]]), undefined, moving([10, [80]], [40, [0]])),
      ),
      placed(
        moving([46, [540, 960]], [72, [540, 330]]),
        moving([0, [0, 0]], [12, [140, 140]], [18, [130, 130]], [46, [130, 130]], [72, [100, 100]]),
      ),
    ),
  );

/** Animations about orders. They are transparent, and look the same in both themes. */
export const trades = {
  success: scene('#54A336', tick),
  failure: scene('#EF2047', ...cross),
  pending: scene('#F99410', ...clock),
  slow: scene('#F99410', ...dots),
};
