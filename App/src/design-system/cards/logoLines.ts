/** Logos dealt to three lines, the first of which are never shorter than those below. */
export function logoLines<T>(logos: readonly T[]): readonly T[][] {
  const first = Math.ceil(logos.length / 3);
  const second = first + Math.ceil((logos.length - first) / 2);
  return [logos.slice(0, first), logos.slice(first, second), logos.slice(second)].filter(
    (line) => line.length,
  );
}
