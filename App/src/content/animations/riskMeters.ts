import { circle, fill, group, lines, lottie, moving, part, placed, rgb, still } from './lottie';

/** Dials in three colours. The needle trembles once at its place. */

const WIDTH = 2725;
const HEIGHT = 1548;
const RADIUS = 1000;
const CENTRE = still([WIDTH / 2, HEIGHT - 250]);
const THIRD = 100 / 6;

const arc = (colour: string, place: number) =>
  group(
    circle(2 * RADIUS),
    // a circle begins at its top, the dial at its left
    part(still(place * THIRD + 0.5), still((place + 1) * THIRD - 0.5), still(-90)),
    { ty: 'st', c: still(rgb(colour)), o: still(100), w: still(260), lc: 1, lj: 1 },
    placed(CENTRE),
  );

const needle = (angle: number, tremble: number) =>
  group(
    lines(
      [
        [-70, 0],
        [0, -760],
        [70, 0],
      ],
      true,
    ),
    circle(180),
    fill('#8D8F96'),
    placed(CENTRE, undefined, moving([0, [angle]], [7, [angle + tremble]], [14, [angle]])),
  );

const meter = (angle: number, tremble: number) =>
  lottie(
    { width: WIDTH, height: HEIGHT, frames: 14, perSecond: 29.97 },
    needle(angle, tremble),
    arc('#54A336', 0),
    arc('#F99410', 1),
    arc('#EF2047', 2),
  );

export const riskMeters = { low: meter(-80, 7), medium: meter(0, 7), high: meter(80, -7) };
