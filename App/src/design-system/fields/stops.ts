/**
 * The values at which the handle of a slider can stop: every step from the smallest value on, and the largest value.
 * Without a step, it can stop anywhere.
 */
export interface Stops {
  min: number;
  max: number;
  /** The largest value that whole steps lead to. */
  last: number;
  step: number;
}

/** Removes the tiny errors of binary fractions, so that 0.1 + 0.2 is 0.3. */
function plain(value: number): number {
  'worklet';
  return Number(value.toPrecision(12));
}

export function stopsOf(min: number, max: number, step = 0): Stops {
  const room = Math.max(0, max - min);
  const ends = { min, max: min + room };
  if (!(step > 0)) return { ...ends, last: ends.max, step: 0 };
  return { ...ends, last: plain(min + Math.floor(plain(room / step)) * step), step };
}

/**
 * The stop nearest to a place on the track, which runs from 0 to 1. Half way between two stops, the lower one counts.
 */
export function stopAt(place: number, { min, max, last, step }: Stops): number {
  'worklet';
  const value = min + Math.min(1, Math.max(0, place)) * (max - min);
  if (!step) return value;
  if (value - last > max - value) return max;
  return Math.min(last, plain(min + Math.ceil(plain((value - min) / step - 0.5)) * step));
}

export const placeOf = (value: number, { min, max }: Stops): number => {
  'worklet';
  return max > min ? Math.min(1, Math.max(0, (value - min) / (max - min))) : 0;
};

/**
 * How much an arrow key changes the value: one step, or a hundredth of the range without a step. From the largest
 * value, it only leads back to the last whole step.
 */
export const keyStep = (value: number, { min, max, last, step }: Stops): number =>
  (value === max && max - last) || step || (max - min) / 100;
