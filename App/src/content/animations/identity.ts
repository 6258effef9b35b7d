import { bar, circle, fill, group, lines, lottie, moving, part, placed, still, stroke } from './lottie';

/** An identity card that is read and approved. */
const check = (colour: string) =>
  lottie(
    { width: 220, height: 246, frames: 150 },
    group(
      lines([
        [-10, 0],
        [-3, 8],
        [12, -8],
      ]),
      part(still(0), moving([88, [0]], [102, [100]])),
      stroke('#FFFFFF', 6),
      placed(still([178, 74])),
    ),
    group(
      circle(48),
      fill('#54A336'),
      placed(still([178, 74]), moving([78, [0, 0]], [90, [112, 112]], [96, [100, 100]])),
    ),
    group(
      bar(176, 4),
      fill(colour),
      placed(
        moving([10, [110, 76]], [44, [110, 176]], [78, [110, 76]]),
        undefined,
        undefined,
        moving([4, [0]], [10, [100]], [74, [100]], [80, [0]]),
      ),
    ),
    group(circle(26, [-46, -14]), bar(44, 22, [-46, 14], 11), fill(colour), placed(still([110, 126]))),
    group(
      bar(64, 8, [30, -18]),
      bar(64, 8, [30, 0]),
      bar(40, 8, [18, 18]),
      fill(colour, 55),
      placed(still([110, 126])),
    ),
    group(bar(160, 104, [0, 0], 14), stroke(colour, 5), fill(colour, 14), placed(still([110, 126]))),
  );

export const identityChecks = {
  crypto: check('#8583E4'),
  usStocks: check('#6B91FC'),
  mutualFunds: check('#BF8CED'),
};
