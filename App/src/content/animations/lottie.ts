/** The parts of a Lottie document, for the small animations that the app draws itself. */

type Vector = readonly number[];
type Key = readonly [frame: number, value: Vector];

export const still = (k: unknown) => ({ a: 0, k });

/** Turns a colour such as "#54A336" into the numbers of a Lottie document. */
export const rgb = (colour: string) =>
  [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16) / 255);

/** A value that goes softly from one key to the next. */
export const moving = (...keys: readonly Key[]) => ({
  a: 1,
  k: keys.map(([t, s]) => ({ t, s, i: { x: [0.3], y: [1] }, o: { x: [0.5], y: [0] } })),
});

/** A value that moves at a constant speed, without slowing down at its keys: for what turns all the time. */
export const steady = (...keys: readonly Key[]) => ({
  a: 1,
  k: keys.map(([t, s]) => ({ t, s, i: { x: [1], y: [1] }, o: { x: [0], y: [0] } })),
});

export const placed = (
  place: object = still([0, 0]),
  scale: object = still([100, 100]),
  turn: object = still(0),
  opacity: object = still(100),
) => ({
  ty: 'tr',
  p: place,
  a: still([0, 0]),
  s: scale,
  r: turn,
  o: opacity,
});

export const circle = (diameter: number, place: Vector = [0, 0]) => ({
  ty: 'el',
  p: still(place),
  s: still([diameter, diameter]),
});

/** A rectangle, with round ends unless `corner` says otherwise. */
export const bar = (width: number, height: number, place: Vector = [0, 0], corner = height / 2) => ({
  ty: 'rc',
  p: still(place),
  s: still([width, height]),
  r: still(corner),
});

export const fill = (colour: string, opacity = 100) => ({
  ty: 'fl',
  c: still(rgb(colour)),
  o: still(opacity),
});

export const stroke = (colour: string, width: number, opacity = 100) => ({
  ty: 'st',
  c: still(rgb(colour)),
  o: still(opacity),
  w: still(width),
  lc: 2,
  lj: 2,
});

/** Shows only a part of the outlines before it, between two percentages. */
export const part = (start: object, end: object, turn: object = still(0)) => ({
  ty: 'tm',
  s: start,
  e: end,
  o: turn,
  m: 1,
});

/** Straight lines from point to point. Players write into the curves of a path, so each point has its own. */
export const lines = (points: readonly Vector[], isClosed = false) => ({
  ty: 'sh',
  ks: still({ c: isClosed, v: points, i: points.map(() => [0, 0]), o: points.map(() => [0, 0]) }),
});

/** Shapes with their paint. The last one says where they are: `placed()`. */
export const group = (...it: readonly object[]) => ({ ty: 'gr', it });

interface Stage {
  width: number;
  height: number;
  frames: number;
  perSecond?: number;
}

export const lottie = ({ width, height, frames, perSecond = 30 }: Stage, ...shapes: readonly object[]) => ({
  v: '5.7.0',
  fr: perSecond,
  ip: 0,
  op: frames,
  w: width,
  h: height,
  ddd: 0,
  assets: [],
  layers: [{ ddd: 0, ind: 1, ty: 4, ip: 0, op: frames, st: 0, bm: 0, ks: placed(), shapes }],
});
