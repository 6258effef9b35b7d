import { group, lottie, moving, placed, rgb, still } from './lottie';

const SIZE = 360;
const FRAMES = 60;
const COLOURS = ['#B1E50E', '#6B91FC', '#BF8CED', '#FFA6B1', '#EFEF43'];

/** A slip of paper that falls across the picture, turning. Steps of the golden ratio spread the slips well. */
function slip(index: number) {
  const x = SIZE * ((index * 0.618) % 1);
  const start = (index * 7) % 20;
  const drift = index % 2 ? 24 : -24;
  return group(
    { ty: 'rc', p: still([0, 0]), s: still([8, 14]), r: still(2) },
    { ty: 'fl', c: still(rgb(COLOURS[index % COLOURS.length]!)), o: still(100) },
    placed(
      moving([start, [x, -20]], [FRAMES, [x + drift, SIZE + 20]]),
      undefined,
      moving([start, [0]], [FRAMES, [drift * 20]]),
    ),
  );
}

export const confetti = lottie(
  { width: SIZE, height: SIZE, frames: FRAMES },
  ...Array.from({ length: 40 }, (_, i) => slip(i)),
);
