/** The names, each made unique by a number where it repeats an earlier one: "a", "b", "a-1". */
export function distinct(names: readonly string[]): readonly string[] {
  const copies = new Map<string, number>();
  return names.map((name) => {
    const copy = copies.get(name) ?? 0;
    copies.set(name, copy + 1);
    return copy ? `${name}-${copy}` : name;
  });
}

/**
 * Joins the parts of a list that is loaded bit by bit. Something may have moved into the next part between two requests,
 * and is not repeated then. Items of one part that look alike all stay, and so do those without an id.
 */
export function joined<T>(idOf: (item: T) => unknown, ...parts: (readonly T[])[]): readonly T[] {
  const known = new Set<unknown>();
  return parts.flatMap((part) => {
    const ids = part.map(idOf);
    const added = part.filter((_, i) => ids[i] === undefined || !known.has(ids[i]));
    for (const id of ids) known.add(id);
    return added;
  });
}
