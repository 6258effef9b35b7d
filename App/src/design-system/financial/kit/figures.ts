import { roundAmount } from '@/core/money/decimal';
import { formatCurrency, groupIndian } from '@/core/money/format';

/** 0 and false are given; an empty text, as a server sends for what it does not know, is not. */
export const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';

/** An amount with its currency: -₹1,23,456.70. What is no number stays as the server words it; "--" is unknown. */
export function money(value: unknown, currency = '₹'): string {
  const text = groupIndian(value) || String(value ?? '').replace(currency, '');
  if (!/\d/.test(text)) return text || '--';
  return text.startsWith('-') ? `-${currency}${text.slice(1)}` : currency + text;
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
