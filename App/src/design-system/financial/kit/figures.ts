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

export interface Change {
  isUp: boolean;
  /** Without its sign, which an arrow and a colour show. */
  text: string;
}

/** What a change in percent tells, always with two decimals: a row must not change its width with each price. */
export function readChange(value: unknown): Change | undefined {
  const change = roundAmount(value, 2);
  if (!change) return undefined;
  const size = formatCurrency(change.replace('-', ''), { precision: 2, stripSymbols: true });
  return { isUp: !change.startsWith('-'), text: `${size}%` };
}
