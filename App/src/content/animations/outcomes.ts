import { circle, fill, group, lines, lottie, moving, part, placed, still, stroke } from './lottie';

/** How something ended: a mark that is drawn into a disc. */

const CENTRE = still([110, 123]);

type Points = readonly (readonly [x: number, y: number])[];

const mark = (points: Points, from: number) =>
  group(
    lines(points),
    part(still(0), moving([from, [0]], [from + 12, [100]])),
    stroke('#FFFFFF', 12),
    placed(CENTRE),
  );

const outcome = (colour: string, ...strokes: readonly Points[]) =>
  lottie(
    { width: 220, height: 246, frames: 120 },
    ...strokes.map((points, i) => mark(points, 14 + i * 8)),
    group(circle(124), fill(colour), placed(CENTRE, moving([0, [0, 0]], [14, [108, 108]], [20, [100, 100]]))),
    group(
      circle(150),
      stroke(colour, 6),
      placed(
        CENTRE,
        moving([12, [70, 70]], [40, [130, 130]]),
        undefined,
        moving([12, [0]], [16, [70]], [40, [0]]),
      ),
    ),
  );

export const success = outcome('#54A336', [
  [-26, 2],
  [-8, 20],
  [28, -18],
]);

export const failure = outcome(
  '#EF2047',
  [
    [-20, -20],
    [20, 20],
  ],
  [
    [20, -20],
    [-20, 20],
  ],
);
