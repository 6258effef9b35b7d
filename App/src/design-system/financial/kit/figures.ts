import { textOf } from '@/core/expressions/values';
import { roundAmount } from '@/core/money/decimal';
import { currencySymbol, formatCurrency, groupIndian } from '@/core/money/format';
import { decimalText } from '@/core/money/parse';

/**
 * Whether there is a value. 0 and false count as values; an empty text does not, because servers send it for unknown
 * values.
 */
export const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';

/** A number without a unit of its own, or a short form of one: 1.2L. */
const BARE = /^[+-]?[\d.]\S*$/;

/** Groups the digits of a dollar amount by thousands: 1,234,567.5. */
const groupDollars = (amount: string) =>
  decimalText(amount)?.replace(/\d+/, (whole) => whole.replace(/\B(?=(?:\d{3})+$)/g, ','));

/**
 * An amount with its currency: -₹1,23,456.70. A currency or grouping that the amount already has is kept. A text
 * without digits stays as it is, and an unknown amount is "--".
 */
export function money(value: unknown, currency = '₹'): string {
  const text = textOf(value ?? '').trim();
  if (!/\d/.test(text)) return text.replace(/^\p{Sc}/u, '') || '--';
  if (!BARE.test(text)) return text;
  const sign = currencySymbol(currency);
  const group = sign === '$' ? groupDollars : groupIndian;
  const digits = text.includes(',') ? text : group(text) || text;
  return digits.startsWith('-') ? `-${sign}${digits.slice(1)}` : sign + digits;
}

/** Whether amounts that share a line need smaller type, because they have more than ten characters on average. */
export const isLong = (...amounts: readonly unknown[]) => amounts.join('').length > 10 * amounts.length;

/** A gain or loss in rupees with its sign, rounded to paise: +₹125.40, -₹8.05, ₹0. */
export function signedRupees(gain: unknown): string {
  const rounded = roundAmount(gain, 2);
  if (!rounded) return '--';
  if (rounded === '0') return '₹0';
  return `${rounded.startsWith('-') ? '' : '+'}${formatCurrency(rounded)}`;
}
