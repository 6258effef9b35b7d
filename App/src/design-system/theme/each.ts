type Table<K extends string, V> = Readonly<Record<K, V>>;

/**
 * A table with every value changed. It inherits nothing, so that a name which a server made up, "constructor"
 * say, finds nothing.
 */
export function each<K extends string, V, R>(table: Table<K, V>, change: (value: V) => R): Table<K, R> {
  const changed = Object.create(null);
  for (const name in table) changed[name] = change(table[name]);
  return Object.freeze(changed);
}
