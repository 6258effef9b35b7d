import { bar, fill, group, lottie, moving, placed, still } from './lottie';

/** A short bar that runs to and fro on its track. */
const loader = (colour: string, track: string) =>
  lottie(
    { width: 500, height: 100, frames: 80, perSecond: 50 },
    group(bar(132, 12), fill(colour), placed(moving([0, [108, 50]], [40, [394, 50]], [80, [108, 50]]))),
    group(bar(418, 12), fill(track), placed(still([250, 50]))),
  );

export const loaders = { dark: loader('#FFFFFF', '#494B57'), light: loader('#121319', '#DCDCDD') };
