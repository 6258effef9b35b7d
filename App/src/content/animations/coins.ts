import { bar, circle, fill, group, lines, lottie, moving, placed, steady, still, stroke } from './lottie';

/** Coins: one that is tossed, and a pile that grows. */

const GOLD = '#F9B210';
const EDGE = '#C77F0A';

/** A coin is narrow when it is seen from its side. */
const spin = (frames: number, turns: number) =>
  steady(
    ...Array.from(
      { length: turns * 4 + 1 },
      (_, i) => [(i * frames) / (turns * 4), [i % 2 ? 8 : 100, 100]] as const,
    ),
  );

const rupee = [
  lines([
    [-60, -80],
    [60, -80],
  ]),
  lines([
    [-60, -36],
    [60, -36],
  ]),
  lines([
    [-60, -80],
    [-10, -80],
    [16, -58],
    [-10, -36],
    [-10, 8],
    [-60, 8],
    [40, 96],
  ]),
];

export const pennyDrop = lottie(
  { width: 800, height: 800, frames: 61 },
  group(
    group(...rupee, stroke(EDGE, 22), placed()),
    group(circle(320), stroke(EDGE, 18), fill(GOLD), placed()),
    placed(moving([0, [400, 560]], [30, [400, 230]], [60, [400, 560]]), spin(60, 2)),
  ),
  group(
    bar(260, 26),
    fill('#767881', 60),
    placed(still([400, 752]), moving([0, [100, 100]], [30, [55, 55]], [60, [100, 100]])),
  ),
);

const pile = (x: number, height: number, start: number) =>
  Array.from({ length: height }, (_, i) => {
    const floor = 410 - i * 34;
    const from = start + i * 16;
    return group(
      bar(150, 30, [0, 0], 12),
      stroke(EDGE, 5),
      fill(GOLD),
      placed(
        moving([from, [x, floor - 220]], [from + 18, [x, floor]]),
        undefined,
        undefined,
        moving([from, [0]], [from + 6, [100]]),
      ),
    );
  }).reverse();

export const savings = lottie(
  { width: 720, height: 500, frames: 300, perSecond: 60 },
  ...pile(170, 3, 0),
  ...pile(360, 6, 30),
  ...pile(550, 9, 60),
);

const STEP = 120;
const METALS = [GOLD, '#C8CDD8', '#E08A5B'];

/** Coins that pass by, without end. */
export const coinStrip = lottie(
  { width: 720, height: 170, frames: 1800, perSecond: 60 },
  group(
    ...Array.from({ length: 19 }, (_, i) =>
      group(
        circle(92),
        stroke('#000000', 6, 20),
        fill(METALS[i % METALS.length]!),
        placed(still([60 + i * STEP, 85])),
      ),
    ),
    placed(steady([0, [0, 0]], [1800, [-12 * STEP, 0]])),
  ),
);
