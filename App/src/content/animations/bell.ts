import { bar, circle, fill, group, lines, lottie, moving, placed, still, stroke } from './lottie';

const COLOUR = '#5B67F7';

/** It rings, and comes to rest. */
export const bell = lottie(
  { width: 120, height: 120, frames: 90 },
  group(
    group(circle(14, [0, 74]), fill(COLOUR), placed()),
    group(bar(78, 10, [0, 62]), fill(COLOUR), placed()),
    group(
      lines(
        [
          [-30, 58],
          [-24, 22],
          [-14, 10],
          [14, 10],
          [24, 22],
          [30, 58],
        ],
        true,
      ),
      fill(COLOUR),
      stroke(COLOUR, 8),
      placed(),
    ),
    group(bar(8, 16, [0, 2]), fill(COLOUR), placed()),
    placed(
      still([60, 18]),
      undefined,
      moving([0, [0]], [12, [18]], [28, [-16]], [44, [11]], [60, [-7]], [76, [0]]),
    ),
  ),
);
