import { bar, fill, group, lottie, moving, part, placed, still, stroke } from './lottie';

/** A button round which a light runs. */
function glow(width: number) {
  const centre = still([width / 2, 25]);
  return lottie(
    { width, height: 50, frames: 94, perSecond: 60 },
    group(
      bar(width - 16, 36),
      part(
        moving([0, [0]], [46, [100]], [74, [64]]),
        moving([0, [0]], [36, [28]], [80, [64]]),
        moving([24, [-90]], [74, [400]]),
      ),
      stroke('#FFFFFF', 4),
      placed(centre, undefined, undefined, moving([0, [0]], [10, [100]], [70, [100]], [80, [0]])),
    ),
    group(bar(width - 4, 48), fill('#B1E50E'), placed(centre)),
  );
}

export const buttonGlow = { md: glow(150), lg: glow(232) };
