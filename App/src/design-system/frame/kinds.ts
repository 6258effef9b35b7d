/** What a property holds. Numbers pass as texts, and texts that read as numbers pass as those. */
export type Kind = 'text' | 'number' | 'boolean' | 'object' | 'function';

/** What is measured or counted, in every widget: a name that ends so holds a number, or a word like "auto". */
// biome-ignore format: a list reads best in rows
const measures = [
  'height', 'width', 'radius', 'diameter', 'weight', 'size', 'ratio', 'gap', 'padding', 'paddingHorizontal',
  'index', 'length', 'lines', 'step', 'steps', 'precision',
  'duration', 'delay', 'interval', 'timeout', 'debounceTime', 'speed',
];
const MEASURED = new RegExp(`(?:${measures.join('|')})$`, 'i');

const readsAsNumber = (text: string) => text.trim() !== '' && Number.isFinite(Number(text));

/** The value as a property of that kind and name takes it. "100%" and "auto" stay as they are. */
export function readAs(kind: unknown, name: string, value: unknown): unknown {
  if (typeof value === 'number') return kind === 'text' ? String(value) : value;
  if (typeof value !== 'string' || kind === 'text' || !readsAsNumber(value)) return value;
  return kind === 'number' || MEASURED.test(name) ? Number(value) : value;
}
