import { decimalText } from './parse';

/**
 * Exact arithmetic on amounts, given as numbers or as texts, grouped or not; what is no amount counts as 0. The result
 * is plain decimal text, for the next step or a formatter; use Number() to store it in a record.
 */

/** Decimals that a quotient keeps. */
const QUOTIENT_SCALE = 12;

/** A whole number of the smallest unit: 12.50 is 1250 at scale 2. */
interface Decimal {
  units: bigint;
  scale: number;
}

const power = (exponent: number) => 10n ** BigInt(exponent);

function read(amount: unknown): Decimal {
  const text = decimalText(amount) ?? '0';
  const point = text.indexOf('.');
  return { units: BigInt(text.replace('.', '')), scale: point < 0 ? 0 : text.length - point - 1 };
}

function write(units: bigint, scale: number): string {
  const minus = units < 0n ? '-' : '';
  const digits = String(minus ? -units : units).padStart(scale, '0');
  const point = digits.length - scale;
  let end = digits.length;
  while (end > point && digits[end - 1] === '0') end--;
  return minus + (digits.slice(0, point) || '0') + (end > point ? `.${digits.slice(point, end)}` : '');
}

/** The units of all amounts at the finest scale among them. */
function align(amounts: readonly unknown[]): [units: bigint[], scale: number] {
  const parts = amounts.map(read);
  const scale = Math.max(0, ...parts.map((part) => part.scale));
  return [parts.map((part) => part.units * power(scale - part.scale)), scale];
}

export function add(...amounts: readonly unknown[]): string {
  const [units, scale] = align(amounts);
  return write(
    units.reduce((sum, next) => sum + next, 0n),
    scale,
  );
}

export function subtract(amount: unknown, less: unknown): string {
  const [[a = 0n, b = 0n], scale] = align([amount, less]);
  return write(a - b, scale);
}

export function multiply(amount: unknown, factor: unknown): string {
  const [a, b] = [read(amount), read(factor)];
  return write(a.units * b.units, a.scale + b.scale);
}

/** Cut after twelve decimals; 0 where the divisor is 0. */
export function divide(amount: unknown, divisor: unknown): string {
  const [[a = 0n, b = 0n]] = align([amount, divisor]);
  return b ? write((a * power(QUOTIENT_SCALE)) / b, QUOTIENT_SCALE) : '0';
}

/** How many percent of the whole a part is: 5 of 40 is 12.5. 0 where the whole is 0. */
export const percentOf = (part: unknown, whole: unknown) => divide(multiply(part, 100), whole);

/** -1, 0 or 1, as a sort wants it. */
export function compare(first: unknown, second: unknown): -1 | 0 | 1 {
  const [[a = 0n, b = 0n]] = align([first, second]);
  return a < b ? -1 : a > b ? 1 : 0;
}

/** Cuts the amount after so many decimals. What `extra` adds to it before decides how it is rounded. */
function shorten(amount: unknown, decimals: number, extra: (step: bigint) => bigint): string {
  const text = decimalText(amount);
  if (text === undefined) return '';
  const { units, scale } = read(text);
  if (scale <= decimals) return write(units, scale);
  const step = power(scale - decimals);
  return write((units + (units < 0n ? -extra(step) : extra(step))) / step, decimals);
}

/** At most so many decimals, the rest cut off, as the app shows amounts. Empty for what is no amount. */
export const cutAmount = (amount: unknown, decimals = Number.POSITIVE_INFINITY) =>
  shorten(amount, decimals, () => 0n);

/** Rounds an amount to so many decimals; halves go away from 0. Most figures are cut off instead, by `cutAmount`. */
export const roundAmount = (amount: unknown, decimals: number) =>
  shorten(amount, decimals, (step) => step / 2n);

/** Rounds an amount away from 0 to so many decimals, for a payment that has to cover a shortfall. */
export const raiseAmount = (amount: unknown, decimals: number) =>
  shorten(amount, decimals, (step) => step - 1n);
