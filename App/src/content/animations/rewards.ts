import { bar, circle, fill, group, lottie, moving, placed, steady, still, stroke } from './lottie';

const COLOURS = ['#B1E50E', '#6B91FC', '#BF8CED', '#F99410', '#FFA6B1'];
/** Between two neighbours, as the seeds of a sunflower lie. */
const GOLDEN = 2.4;

/** Confetti that bursts from the middle of the screen and falls. */
export const confettiBurst = lottie(
  { width: 390, height: 844, frames: 100 },
  ...Array.from({ length: 45 }, (_, i) => {
    const reach = 70 + 34 * Math.sqrt(i);
    const x = 195 + Math.cos(i * GOLDEN) * reach;
    const y = 422 + Math.sin(i * GOLDEN) * reach * 1.2;
    const start = (i % 5) * 3;
    return group(
      i % 3 ? bar(14, 7, [0, 0], 2) : circle(9),
      fill(COLOURS[i % COLOURS.length]!),
      placed(
        moving([start, [195, 422]], [start + 32, [x, y]], [99, [x + 12, y + 190]]),
        undefined,
        steady([start, [i * 40]], [99, [i * 40 + (i % 2 ? 540 : -540)]]),
        moving([start, [0]], [start + 4, [100]], [70, [100]], [95, [0]]),
      ),
    );
  }),
);

/** Rings that spread from the centre again and again. */
export const ripples = lottie(
  { width: 150, height: 150, frames: 90 },
  ...[0, 45].flatMap((start) =>
    [start, start - 90].map((from) =>
      group(
        circle(150),
        stroke('#6B91FC', 3),
        placed(
          still([75, 75]),
          steady([from, [45, 45]], [from + 90, [98, 98]]),
          undefined,
          steady([from - 1, [0]], [from, [70]], [from + 90, [0]]),
        ),
      ),
    ),
  ),
);
