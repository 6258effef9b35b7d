/** The values on which the handle of a slider can rest: steps from the smallest one on, or any when there is no step. */
export interface Stops {
  min: number;
  /** The last one, where the track ends. It is less than the largest value allowed where no step leads there. */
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
  if (!(step > 0)) return { min, last: min + room, step: 0 };
  return { min, last: plain(min + Math.floor(plain(room / step)) * step), step };
}

/** The stop nearest to a place on the track, which reaches from 0 to 1; of two that are as near the first one. */
export function stopAt(place: number, { min, last, step }: Stops): number {
  'worklet';
  const value = min + Math.min(1, Math.max(0, place)) * (last - min);
  return step ? plain(min + Math.ceil(plain((value - min) / step - 0.5)) * step) : value;
}

export const placeOf = (value: number, { min, last }: Stops): number => {
  'worklet';
  return last > min ? Math.min(1, Math.max(0, (value - min) / (last - min))) : 0;
};
