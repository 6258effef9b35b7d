import { own } from '@/core/records';
import { cutAmount, multiply, roundAmount } from './decimal';
import { decimalText } from './parse';

// Most functions here turn a value that is no amount into an empty text: a price that is not known yet must not look
// like 0.

const SYMBOLS = { INR: '₹', USD: '$' };
/** The sign of a currency, which may be given by its code. Any other word is written as it is. */
export const currencySymbol = (currency: string) => own(SYMBOLS, currency) ?? currency;

/** The last three digits of the whole part, then pairs: 12,34,567.80. The decimals stay as written. */
export function groupIndian(amount: unknown): string {
  const text = decimalText(amount) ?? '';
  const minus = text.startsWith('-') ? '-' : '';
  const [whole = '', fraction] = text.slice(minus.length).split('.');
  let grouped = whole.slice(-3);
  for (let rest = whole.slice(0, -3); rest; rest = rest.slice(0, -2))
    grouped = `${rest.slice(-2)},${grouped}`;
  return minus + grouped + (fraction ? `.${fraction}` : '');
}

/** Adds the zeros that a cut or rounded amount lacks: 12.5 becomes 12.50. */
function padDecimals(amount: string, decimals: number): string {
  const [whole, fraction = ''] = amount.split('.');
  return amount && decimals > 0 ? `${whole}.${fraction.padEnd(decimals, '0')}` : amount;
}

export interface CurrencyOptions {
  /** A code or a sign: "INR" when not given, and the empty text for a quantity, which has neither. */
  currency?: string;
  /** When not given, 2 for money and all decimals for a quantity. */
  precision?: number;
  stripSymbols?: boolean;
  stripTrailingZeros?: boolean;
}

const withSymbol = (text: string, symbol: string) =>
  text.startsWith('-') ? `-${symbol}${text.slice(1)}` : text && symbol + text;

/** An amount as the app shows it, cut and grouped: -₹1,23,456.70. */
export function formatCurrency(amount: unknown, options: CurrencyOptions = {}): string {
  const {
    currency = 'INR',
    precision = currency ? 2 : undefined,
    stripSymbols,
    stripTrailingZeros,
  } = options;
  const cut = cutAmount(amount, precision);
  const symbol = stripSymbols ? '' : currencySymbol(currency);
  // money has both of its decimals or none: ₹12 or ₹12.50, never ₹12.5
  const isMoney = symbol && precision === 2 && cut.includes('.');
  const text = stripTrailingZeros && !isMoney ? cut : padDecimals(cut, precision ?? 0);
  return withSymbol(groupIndian(text), symbol);
}

const SHORT_FORMS = [
  { zeros: 7, unit: 'Cr' },
  { zeros: 5, unit: 'L' },
  { zeros: 3, unit: 'K' },
  { zeros: 0, unit: '' },
];

/** Crores, lakhs and thousands in short: 12.3Cr, or ₹12.3Cr with a currency. Below 1000 two decimals stay. */
export function abbreviate(amount: unknown, { currency = '', precision = 1 } = {}): string {
  const digits = cutAmount(amount, 0).replace('-', '').length;
  const short = SHORT_FORMS.find(({ zeros }) => digits > zeros);
  if (!short) return '';
  if (!short.unit) return formatCurrency(amount, { currency, precision: 2, stripTrailingZeros: true });
  const figure = groupIndian(cutAmount(multiply(amount, `1e-${short.zeros}`), precision));
  return withSymbol(figure, currencySymbol(currency)) + short.unit;
}

/** A gain or loss in percent, cut to exactly two decimals, without grouping and by default without its sign. */
export function formatUnrealizedGain(value: unknown = 0, absolute = true): string {
  const gain = padDecimals(cutAmount(value, 2) || '0', 2);
  return absolute ? gain.replace('-', '') : gain;
}

/** The size of a change, rounded to two decimals; an arrow and a colour beside it tell the direction. */
export function formatChangePercent(value: unknown): string {
  const text = roundAmount(value === null || value === '' ? 0 : value, 2);
  return text ? `${padDecimals(text, 2).replace('-', '')}%` : 'Not a valid percent';
}
