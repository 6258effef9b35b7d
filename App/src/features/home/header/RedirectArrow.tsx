import { Animation } from '@/core/platform/Animation';
import { useFocused } from '@/core/react/focus';

const still = (k: unknown) => ({ a: 0, k });
const from = { i: { x: [0.3], y: [1] }, o: { x: [0.5], y: [0] } };

/** An arrow that leaves its corner and comes to rest in it again. */
const arrow = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: 45,
  w: 38,
  h: 38,
  ddd: 0,
  assets: [],
  layers: [
    {
      ddd: 0,
      ind: 1,
      ty: 4,
      ip: 0,
      op: 45,
      st: 0,
      bm: 0,
      ks: {
        o: still(100),
        r: still(0),
        a: still([0, 0, 0]),
        s: still([100, 100, 100]),
        p: {
          a: 1,
          k: [
            { t: 0, s: [14, 24, 0], ...from },
            { t: 22, s: [23, 15, 0], ...from },
            { t: 44, s: [19, 19, 0] },
          ],
        },
      },
      shapes: [
        {
          ty: 'gr',
          it: [
            {
              ty: 'sh',
              ks: still({
                c: false,
                v: [
                  [-6, 6],
                  [6, -6],
                  [-3, -6],
                  [6, -6],
                  [6, 3],
                ],
                i: Array(5).fill([0, 0]),
                o: Array(5).fill([0, 0]),
              }),
            },
            { ty: 'st', c: still([0.42, 0.57, 0.99]), o: still(100), w: still(2.5), lc: 2, lj: 2 },
            {
              ty: 'tr',
              p: still([0, 0]),
              a: still([0, 0]),
              s: still([100, 100]),
              r: still(0),
              o: still(100),
            },
          ],
        },
      ],
    },
  ],
};

/** Points out a way to another page, once for each visit. */
export function RedirectArrow() {
  const isFocused = useFocused();
  return (
    <Animation
      key={String(isFocused)}
      source={arrow}
      autoPlay={isFocused}
      loop={false}
      speed={0.7}
      style={{ width: 38, height: 38, alignSelf: 'center' }}
    />
  );
}
