type Table<K extends string, V> = Readonly<Record<K, V>>;

/**
 * A copy of a table, with `change` applied to each value. It has no prototype, so that a name like "constructor" from a
 * server finds nothing.
 */
export function each<K extends string, V, R>(table: Table<K, V>, change: (value: V) => R): Table<K, R> {
  const changed = Object.create(null);
  for (const name in table) changed[name] = change(table[name]);
  return Object.freeze(changed);
}
