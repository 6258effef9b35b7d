import { textOf } from '@/core/expressions/values';
import { roundAmount } from '@/core/money/decimal';
import { formatCurrency, groupIndian } from '@/core/money/format';
import { decimalText } from '@/core/money/parse';

/** 0 and false are given; an empty text, as a server sends for what it does not know, is not. */
export const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';

/** A number without a unit of its own, or a short form of one: 1.2L. */
const BARE = /^[+-]?[\d.]\S*$/;

/** Dollars are read by thousands: 1,234,567.5. */
const groupDollars = (amount: string) =>
  decimalText(amount)?.replace(/\d+/, (whole) => whole.replace(/\B(?=(?:\d{3})+$)/g, ','));

/**
 * An amount with its currency: -₹1,23,456.70. One that brings a currency keeps that, whatever the card says, and digits
 * that are grouped stay so. What is no number stays as the server words it; "--" is unknown.
 */
export function money(value: unknown, currency = '₹'): string {
  const text = textOf(value ?? '').trim();
  if (!/\d/.test(text)) return text.replace(/^\p{Sc}/u, '') || '--';
  if (!BARE.test(text)) return text;
  const group = currency === '$' ? groupDollars : groupIndian;
  const digits = text.includes(',') ? text : group(text) || text;
  return digits.startsWith('-') ? `-${currency}${digits.slice(1)}` : currency + digits;
}

/** Amounts that share a line are to be set smaller: they have more than ten characters each. */
export const isLong = (...amounts: readonly unknown[]) => amounts.join('').length > 10 * amounts.length;

/** A gain or loss in rupees with its sign, rounded to paise: +₹125.40, -₹8.05, ₹0. */
export function signedRupees(gain: unknown): string {
  const rounded = roundAmount(gain, 2);
  if (!rounded) return '--';
  if (rounded === '0') return '₹0';
  return `${rounded.startsWith('-') ? '' : '+'}${formatCurrency(rounded)}`;
}
