export interface Place {
  x: number;
  y: number;
}

/** So many places on a circle, counted from its middle: the first one above it, the others against the clock. */
export const placesAround = (count: number, radius: number): Place[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = Math.PI + (i * 2 * Math.PI) / count;
    return { x: Math.round(radius * Math.sin(angle)), y: Math.round(radius * Math.cos(angle)) };
  });

/** The nearest place that a finger there means; -1 when all are too far away. */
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
