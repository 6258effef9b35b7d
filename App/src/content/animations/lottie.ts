/** The parts of a Lottie document, for the small animations that the app draws itself. */

type Vector = readonly number[];
type Key = readonly [frame: number, value: Vector];

export const still = (k: unknown) => ({ a: 0, k });

/** A value that goes softly from one key to the next. */
export const moving = (...keys: readonly Key[]) => ({
  a: 1,
  k: keys.map(([t, s]) => ({ t, s, i: { x: [0.3], y: [1] }, o: { x: [0.5], y: [0] } })),
});

export const placed = (place: object = still([0, 0]), scale: object = still([100, 100])) => ({
  ty: 'tr',
  p: place,
  a: still([0, 0]),
  s: scale,
  r: still(0),
  o: still(100),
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
