/**
 * The values on which the handle of a slider can rest: steps from the smallest one on, and the largest one, or any when
 * there is no step.
 */
export interface Stops {
  min: number;
  max: number;
  /** The last one to which whole steps lead. */
  last: number;
  step: number;
}

/** Without the digits that binary fractions add: 0.1 + 0.2 is 0.3. */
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

/** The stop nearest to a place on the track, which reaches from 0 to 1; of two that are as near the first one. */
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

/** What an arrow key changes: a hundredth where there is no step, and from the largest value on the way that is left. */
export const keyStep = (value: number, { min, max, last, step }: Stops): number =>
  (value === max && max - last) || step || (max - min) / 100;
