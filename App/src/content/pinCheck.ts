const FRAMES = 60;
const DOT = 20;
const GAP = 20;

const still = (k: number | readonly number[]) => ({ a: 0, k });

/** A dot that rises and sinks again, each one a little later than the one before it. */
function dot(index: number, colour: readonly number[]) {
  const x = DOT / 2 + index * (DOT + GAP);
  const start = index * 8;
  const ease = { i: { x: 0.5, y: 1 }, o: { x: 0.5, y: 0 } };
  const frame = (t: number, y: number) => ({ t, s: [x, y, 0], ...ease });
  return {
    ty: 4,
    ind: index + 1,
    ip: 0,
    op: FRAMES,
    st: 0,
    ks: {
      o: still(100),
      r: still(0),
      a: still([0, 0, 0]),
      s: still([100, 100, 100]),
      p: { a: 1, k: [frame(start, 30), frame(start + 12, 12), frame(start + 24, 30)] },
    },
    shapes: [
      {
        ty: 'gr',
        it: [
          { ty: 'el', s: still([DOT, DOT]), p: still([0, 0]) },
          { ty: 'fl', c: still([...colour, 1]), o: still(100) },
          { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
        ],
      },
    ],
  };
}

const animation = (...colour: readonly number[]) => ({
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: FRAMES,
  w: 4 * DOT + 3 * GAP,
  h: 50,
  assets: [],
  layers: [0, 1, 2, 3].map((index) => dot(index, colour)),
});

/** The dots of a PIN, dancing while it is checked: in the colours that they have in each theme. */
export const pinCheck = { dark: animation(1, 1, 1), light: animation(0.071, 0.075, 0.098) };
