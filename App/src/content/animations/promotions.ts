import { bar, circle, fill, group, lines, lottie, moving, placed, still, stroke } from './lottie';

/** A regular shape with so many corners; `dent` is how far every second one lies nearer to the middle. */
const corners = (count: number, reach: number, dent = 0) =>
  lines(
    Array.from({ length: count }, (_, i) => {
      const angle = (2 * i * Math.PI) / count - Math.PI / 2;
      const distance = i % 2 ? reach - dent : reach;
      return [distance * Math.cos(angle), distance * Math.sin(angle)];
    }),
    true,
  );

const emblems: readonly (readonly [colour: string, x: number, y: number, ...shapes: object[]])[] = [
  ['#514ED8', 62, 84, bar(8, 22, [-12, 6], 3), bar(8, 34, [0, 0], 3), bar(8, 44, [12, -5], 3)],
  ['#54A336', 150, 176, circle(30, [-7, 0]), circle(30, [7, 0])],
  ['#EF2047', 196, 66, corners(3, 22)],
  ['#F58B54', 272, 160, bar(34, 34, [0, 0], 6)],
  ['#3F6BE9', 306, 56, corners(4, 22)],
];

/** Emblems of fund houses, which grow one after another. */
const fundHouses = lottie(
  { width: 360, height: 250, frames: 120 },
  ...emblems.map(([colour, x, y, ...shapes], i) => {
    const start = i * 10;
    return group(
      group(...shapes, fill(colour), placed()),
      group(circle(76), stroke('#DCDCDD', 2), fill('#FFFFFF'), placed()),
      placed(still([x, y]), moving([start, [100, 100]], [start + 40, [120, 120]], [start + 80, [100, 100]])),
    );
  }),
);

/** The animations for promotions, by the names that layouts use. */
export const promotions = { MFAMC: fundHouses };

/** A phone on which something new appears. */
const phone = (colour: string, ...news: readonly object[]) =>
  lottie(
    { width: 320, height: 320, frames: 90 },
    group(...news, placed(still([160, 160]), moving([0, [90, 90]], [45, [110, 110]], [90, [90, 90]]))),
    group(bar(44, 6, [0, -102]), fill(colour), placed(still([160, 160]))),
    group(bar(136, 240, [0, 0], 24), stroke(colour, 8), fill(colour, 14), placed(still([160, 160]))),
    ...[
      [54, 92],
      [268, 70],
      [258, 236],
      [62, 228],
    ].map((place, i) =>
      group(
        circle(14),
        fill(colour),
        placed(still(place), moving([i * 8, [20, 20]], [i * 8 + 30, [100, 100]], [i * 8 + 60, [20, 20]])),
      ),
    ),
  );

export const newApp = {
  star: phone('#6B91FC', corners(10, 40, 23), fill('#B1E50E'), stroke('#B1E50E', 4)),
  arrow: phone(
    '#9784EB',
    lines([
      [0, 34],
      [0, -34],
    ]),
    lines([
      [-26, -8],
      [0, -34],
      [26, -8],
    ]),
    stroke('#B1E50E', 12),
  ),
};
