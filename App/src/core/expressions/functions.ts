import { parseAmount } from '@/core/money/parse';
import { numberOf, textOf } from './values';

type Callable = (...values: readonly unknown[]) => unknown;

const ofNumbers =
  (compute: (...numbers: number[]) => number): Callable =>
  (...values) =>
    compute(...values.map(numberOf));

/** The number that a text begins with. Unlike the bare conversion it reads an amount as shown: ₹1,500 is 1500. */
const leadingNumber = (value: unknown) => parseAmount(value) ?? Number.parseFloat(textOf(value));

/** All that an expression may call, also as `Math.max` and `Number.parseFloat`. */
export const functions: Readonly<Record<string, Callable>> = {
  abs: ofNumbers(Math.abs),
  ceil: ofNumbers(Math.ceil),
  exp: ofNumbers(Math.exp),
  floor: ofNumbers(Math.floor),
  log: ofNumbers(Math.log),
  log10: ofNumbers(Math.log10),
  max: ofNumbers(Math.max),
  min: ofNumbers(Math.min),
  pow: ofNumbers(Math.pow),
  round: ofNumbers(Math.round),
  sign: ofNumbers(Math.sign),
  sqrt: ofNumbers(Math.sqrt),
  trunc: ofNumbers(Math.trunc),

  Boolean,
  Number: numberOf,
  String: textOf,
  isNaN: (value) => Number.isNaN(numberOf(value)),
  parseFloat: leadingNumber,
  parseInt: (value) => Math.trunc(leadingNumber(value)),
};
