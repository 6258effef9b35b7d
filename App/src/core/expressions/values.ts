import { add, multiply, subtract } from '@/core/money/decimal';
import { decimalText, parseAmount } from '@/core/money/parse';

/**
 * A value as text: lists join with commas, a record has one fixed text that is no number. Small quantities are written
 * out, because users see them.
 */
export function textOf(value: unknown): string {
  if (Array.isArray(value)) return value.map((item) => textOf(item ?? '')).join();
  if (typeof value === 'number') return decimalText(value) ?? String(value);
  return isPlain(value) ? String(value) : '[object Object]';
}

const isPlain = (value: unknown) =>
  value === null || (typeof value !== 'object' && typeof value !== 'function');

/**
 * The value on which an operator works. Lists and records become texts here: JavaScript would call their `toString` or
 * `valueOf` for that, which may be fields of the data. The result is typed as a number, so that TypeScript accepts all
 * operators on it.
 */
export const operand = (value: unknown) => (isPlain(value) ? value : textOf(value)) as number;

/**
 * The sum of two numbers; where one of them is a text, both joined. There, null reads "undefined" as well: by this word,
 * those who show a text know that a part of it is missing.
 */
export function plus(left: unknown, right: unknown) {
  const [a, b] = [operand(left), operand(right)];
  if (typeof a !== 'string' && typeof b !== 'string') return sum(a, b);
  return textOf(a ?? undefined) + textOf(b ?? undefined);
}

export const numberOf = (value: unknown) => Number(operand(value));

/** A result as on paper: users see it, and limits are compared with it, so it must not be 0.30000000000000004. */
const onPaper =
  (rough: (a: number, b: number) => number, exact: (a: number, b: number) => string) =>
  (left: unknown, right: unknown): number => {
    const [a, b] = [numberOf(left), numberOf(right)];
    const result = rough(a, b);
    return Number.isInteger(result) || !Number.isFinite(result) ? result : Number(exact(a, b));
  };
const sum = onPaper((a, b) => a + b, add);
export const difference = onPaper((a, b) => a - b, subtract);
export const product = onPaper((a, b) => a * b, multiply);
export const quotient = onPaper(
  (a, b) => a / b,
  (a, b) => (a / b).toPrecision(15),
);

/** Like `numberOf`, but it also reads amounts as users see and type them: grouped, or with a currency. */
export const amountOf = (value: unknown) => parseAmount(value) ?? numberOf(value);

export const looselyEqual = (left: unknown, right: unknown) =>
  isPlain(left) || isPlain(right)
    ? // biome-ignore lint/suspicious/noDoubleEquals: it is what the layouts' own "==" means
      operand(left) == operand(right)
    : left === right;

/**
 * A field of a record, an item or the length of a list or text. Null and undefined have no fields: reading one throws.
 */
export function member(value: unknown, key: unknown): unknown {
  const name = textOf(key);
  if (value === null || value === undefined) throw new Error(`"${name}" of nothing`);
  return Object.hasOwn(value, name) ? (value as Record<string, unknown>)[name] : undefined;
}
