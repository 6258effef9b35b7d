export interface Place {
  x: number;
  y: number;
}

/**
 * The places of `count` things on a circle, relative to its middle. The first one is at the top, the others follow
 * counterclockwise.
 */
export const placesAround = (count: number, radius: number): Place[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = Math.PI + (i * 2 * Math.PI) / count;
    return { x: Math.round(radius * Math.sin(angle)), y: Math.round(radius * Math.cos(angle)) };
  });

/** The place nearest to a finger, or -1 if all are too far away. */
export function nearestPlace(places: readonly Place[], { x, y }: Place, reach = 70): number {
  'worklet';
  let nearest = -1;
  let least = reach;
  places.forEach((place, i) => {
    const distance = Math.hypot(place.x - x, place.y - y);
    if (distance >= least) return;
    least = distance;
    nearest = i;
  });
  return nearest;
}
