import { StyleSheet } from 'react-native';

type Style = Parameters<typeof StyleSheet.create>[0][string];

const made = new Map<string, Style>();

/**
 * The style that a few names stand for. It is made once: a browser then draws with classes that it knows, instead of
 * reading each property anew. The names may come from a layout, so their number has a limit.
 */
export function madeOnce<S extends Style>(names: string, make: () => S): S {
  const known = made.get(names);
  if (known) return known as S;
  if (made.size >= 2000) made.clear();
  const { style } = StyleSheet.create({ style: make() });
  made.set(names, style);
  return style;
}
