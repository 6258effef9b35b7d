import { choose } from '../world/random';

const COLOURS = ['#5B5BD6', '#2C5AE7', '#0E9F8E', '#D9468F', '#E5702A', '#8E4EC6', '#3B8C4B', '#C2410C'];

export const discColour = (seed: string): string => choose(seed, COLOURS);

/** A round badge with a letter or two, for a coin or a brand without a picture of its own. */
export function letterDisc(letters: string, colour: string): string {
  const size = letters.length > 2 ? 10 : letters.length > 1 ? 13 : 17;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32" width="32" height="32">
    <circle cx="16" cy="16" r="16" fill="${colour}"/>
    <text x="16" y="${16 + size * 0.355}" font-family="Figtree" font-weight="700" font-size="${size}"
      text-anchor="middle" fill="#fff">${letters}</text></svg>`;
}
