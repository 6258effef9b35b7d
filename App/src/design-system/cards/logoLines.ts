/** Distributes logos over three lines, none of which is longer than the one above it. */
export function logoLines<T>(logos: readonly T[]): readonly T[][] {
  const first = Math.ceil(logos.length / 3);
  const second = first + Math.ceil((logos.length - first) / 2);
  return [logos.slice(0, first), logos.slice(first, second), logos.slice(second)].filter(
    (line) => line.length,
  );
}
