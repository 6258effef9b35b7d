import { bar, fill, group, lottie, moving, part, placed, still, stroke } from './lottie';

/** Animations of a market: columns that stand up one after another, and a line that is drawn above them. */

type Point = readonly [x: number, y: number];

const FLOOR = 140;
const FRAMES = 90;

const left = (column: number) => 36 + column * 38;

const column = (colour: string, height: number, i: number, scale: object) =>
  group(
    bar(22, height, [0, -height / 2], 6),
    fill(colour, 30 + i * 8),
    placed(still([left(i), FLOOR]), scale),
  );

/** A soft curve through the points, drawn from its start to its end. */
const line = (colour: string, points: readonly Point[]) =>
  group(
    {
      ty: 'sh',
      ks: still({ c: false, v: points, i: points.map(() => [-14, 0]), o: points.map(() => [14, 0]) }),
    },
    part(still(0), moving([12, [0]], [60, [100]])),
    stroke(colour, 5),
    placed(),
  );

const animation = (...shapes: readonly object[]) =>
  lottie({ width: 262, height: 150, frames: FRAMES }, ...shapes);

const RISE = [24, 38, 34, 56, 70, 96];

function trend(colour: string, heights: readonly number[]) {
  const points = heights.map((height, i): Point => [left(i), FLOOR - height - 22]);
  return animation(
    line(colour, points),
    ...heights.map((height, i) =>
      column(colour, height, i, moving([i * 5, [100, 0]], [i * 5 + 24, [100, 100]])),
    ),
  );
}

export const rising = trend('#54A336', RISE);
export const falling = trend('#EF2047', [...RISE].reverse());

/** Repeats without a visible jump. */
export const growing = animation(
  ...RISE.map((height, i) => {
    const [here, there] = i % 2 ? [100, 70] : [75, 105];
    return column('#6B91FC', height, i, moving([0, [100, here]], [45, [100, there]], [FRAMES, [100, here]]));
  }),
);
