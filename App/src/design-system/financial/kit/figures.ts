import { textOf } from '@/core/expressions/values';
import { roundAmount } from '@/core/money/decimal';
import { formatCurrency, groupIndian } from '@/core/money/format';

/** 0 and false are given; an empty text, as a server sends for what it does not know, is not. */
export const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';

/** A number without a unit of its own, or a short form of one: 1.2L. */
const BARE = /^[+-]?[\d.]\S*$/;

/**
 * An amount with its currency: -₹1,23,456.70. One that brings a currency keeps that, whatever the card says, and digits
 * that are grouped stay so. What is no number stays as the server words it; "--" is unknown.
 */
export function money(value: unknown, currency = '₹'): string {
  const text = textOf(value ?? '').trim();
  if (!/\d/.test(text)) return text.replace(/^\p{Sc}/u, '') || '--';
  if (!BARE.test(text)) return text;
  const digits = text.includes(',') ? text : groupIndian(text) || text;
  return digits.startsWith('-') ? `-${currency}${digits.slice(1)}` : currency + digits;
}

/** Set this one smaller: an amount is never cut. */
export const isLong = (amount: string) => amount.length > 10;

/** A gain or loss in rupees with its sign, rounded to paise: +₹125.40, -₹8.05, ₹0. */
export function signedRupees(gain: unknown): string {
  const rounded = roundAmount(gain, 2);
  if (!rounded) return '--';
  if (rounded === '0') return '₹0';
  return `${rounded.startsWith('-') ? '' : '+'}${formatCurrency(rounded)}`;
}
