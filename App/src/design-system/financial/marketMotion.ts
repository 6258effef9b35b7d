/** Animations of a market: columns that stand up one after another, and a line that is drawn above them. */

type Point = readonly [x: number, y: number];
/**
 * Pairs a frame with the value reached there. Keys have to be listed in rising frame order,
 * because playback moves from one to the next.
 */
type Key = readonly [frame: number, value: readonly number[]];

const WIDTH = 262;
const HEIGHT = 150;
/**
 * Vertical positions grow downwards, so the columns stand 10 above the lower edge of a picture
 * that is 150 high.
 */
const FLOOR = 140;
/**
 * At 30 frames a second this lasts 3 seconds.
 */
const FRAMES = 90;

const still = (k: unknown) => ({ a: 0, k });
const moving = (...keys: readonly Key[]) => ({
  a: 1,
  k: keys.map(([t, s]) => ({ t, s, i: { x: [0.3], y: [1] }, o: { x: [0.5], y: [0] } })),
});
const placed = (place: Point, scale: object = still([100, 100])) => ({
  ty: 'tr',
  p: still(place),
  a: still([0, 0]),
  s: scale,
  r: still(0),
  o: still(100),
});
/**
 * Turns "#54A336" into shares of one: 84, 163 and 54 over 255 give about 0.33, 0.64 and 0.21.
 * Needs six digits after the hash.
 */
const rgb = (colour: string) => [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16) / 255);
const left = (column: number) => 36 + column * 38;

/**
 * The rectangle is centred half its height above the origin, so scaling keeps its foot on the
 * floor. Opacity climbs from 30 to 70 over six columns.
 */
const column = (colour: string, height: number, i: number, scale: object) => ({
  ty: 'gr',
  it: [
    { ty: 'rc', p: still([0, -height / 2]), s: still([22, height]), r: still(6) },
    { ty: 'fl', c: still(rgb(colour)), o: still(30 + i * 8) },
    placed([left(i), FLOOR], scale),
  ],
});

/** A soft curve through the points, drawn from its start to its end. */
const line = (colour: string, points: readonly Point[]) => ({
  ty: 'gr',
  it: [
    {
      ty: 'sh',
      ks: still({ c: false, v: points, i: points.map(() => [-14, 0]), o: points.map(() => [14, 0]) }),
    },
    { ty: 'tm', s: still(0), e: moving([12, [0]], [60, [100]]), o: still(0), m: 1 },
    { ty: 'st', c: still(rgb(colour)), o: still(100), w: still(5), lc: 2, lj: 2 },
    placed([0, 0]),
  ],
});

const animation = (...shapes: object[]) => ({
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: FRAMES,
  w: WIDTH,
  h: HEIGHT,
  ddd: 0,
  assets: [],
  layers: [{ ddd: 0, ind: 1, ty: 4, ip: 0, op: FRAMES, st: 0, bm: 0, ks: placed([0, 0]), shapes }],
});

const RISE = [24, 38, 34, 56, 70, 96];

/**
 * A height of 96 puts its point at 140 - 96 - 22 = 22, clear of the column. The line comes first
 * because earlier shapes are painted on top.
 */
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
/**
 * Copied before it is reversed, because reversing works in place and RISE is read again below.
 */
export const falling = trend('#EF2047', [...RISE].reverse());

/** Goes on for ever without a jump. */
export const growing = animation(
  ...RISE.map((height, i) => {
    // Neighbours move in opposite directions, and the last key repeats the first, which closes the
    // loop.
    const [here, there] = i % 2 ? [100, 70] : [75, 105];
    return column('#6B91FC', height, i, moving([0, [100, here]], [45, [100, there]], [FRAMES, [100, here]]));
  }),
);
