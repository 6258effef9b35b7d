/**
 * The kind of value that a property takes. A number is also accepted as a text, and a text that reads as a number is
 * also accepted as one. With "any" the property may be missing.
 */
export type Kind = 'text' | 'number' | 'boolean' | 'object' | 'function' | 'any';

/** Measures and counts: in every widget, a property whose name ends like this takes a number, or a word like "auto". */
// biome-ignore format: a list reads best in rows
const measures = [
  'height', 'width', 'radius', 'diameter', 'weight', 'size', 'ratio', 'gap', 'padding', 'paddingHorizontal',
  'index', 'length', 'lines', 'step', 'steps', 'precision',
  'duration', 'delay', 'interval', 'timeout', 'debounceTime', 'speed',
] as const;
const MEASURED = new RegExp(`(?:${measures.join('|')})$`, 'i');

type Measure = Lowercase<(typeof measures)[number]>;
/** Properties that hold texts, although their names end like those of numbers. */
type Misnamed<P> = {
  [K in keyof P]-?: Lowercase<K & string> extends `${string}${Measure}`
    ? string extends P[K]
      ? number extends P[K]
        ? never
        : K
      : never
    : never;
}[keyof P];
/** What a frame must say of them, so that "12" stays a text. */
export type TextKinds<P> = [Misnamed<P>] extends [never]
  ? unknown
  : { kinds: { [K in Misnamed<P>]: 'text' } };

const readsAsNumber = (text: string) => text.trim() !== '' && Number.isFinite(Number(text));

/** Converts a value to what a property of this kind and name takes. "100%" and "auto" stay as they are. */
export function readAs(kind: unknown, name: string, value: unknown): unknown {
  if (typeof value === 'number') return kind === 'text' ? String(value) : value;
  if (typeof value !== 'string' || kind === 'text' || !readsAsNumber(value)) return value;
  return kind === 'number' || MEASURED.test(name) ? Number(value) : value;
}
