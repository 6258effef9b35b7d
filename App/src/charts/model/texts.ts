import { own } from '@/core/records';
import type { TimeFormat } from './ranges';

// The texts of the cursor are written while a finger moves, on the thread that follows it. Only worklets can be called
// there, so these functions do not use the app's other formatters. Times are in the user's own time zone.

// biome-ignore format: a table reads best in rows
const MONTHS = ['JAN', 'FEB', 'MAR', 'APR', 'MAY', 'JUN', 'JUL', 'AUG', 'SEP', 'OCT', 'NOV', 'DEC'];

const two = (part: number) => {
  'worklet';
  return String(part).padStart(2, '0');
};

const clockText = (date: Date) => {
  'worklet';
  const hour = date.getHours();
  return `${hour % 12 || 12}:${two(date.getMinutes())} ${hour < 12 ? 'am' : 'pm'}`;
};

/** 4 MAR 2024, or 4 MAR 24, 10:30 am. */
export function momentText(time: number, hasClock: boolean): string {
  'worklet';
  const date = new Date(time);
  const day = `${date.getDate()} ${MONTHS[date.getMonth()]}`;
  const year = date.getFullYear();
  return hasClock ? `${day} ${two(year % 100)}, ${clockText(date)}` : `${day} ${year}`;
}

const DAY = 24 * 3_600_000;

/** The format that can tell apart the times of a range this long. */
export const formatFor = (way: number): TimeFormat =>
  way <= 2 * DAY ? 'DAY' : way <= 200 * DAY ? 'WEEK' : 'YEAR';

const monthText = (date: Date) => two(date.getMonth() + 1);
const timeTexts: Readonly<Record<TimeFormat, (date: Date) => string>> = {
  DAY: clockText,
  WEEK: (date) => `${two(date.getDate())}/${monthText(date)}`,
  YEAR: (date) => `${monthText(date)}/${date.getFullYear()}`,
};

/** A label below a chart: 9:05 am, 04/03 or 03/2024. Empty for a format that the app does not know. */
export const timeLabel = (time: number, format: string): string =>
  own(timeTexts, format)?.(new Date(time)) ?? '';

export interface PriceLook {
  symbol: string;
  /** Without it, a price keeps all its decimals. */
  decimals?: number;
}

/** ₹12,34,567.89. */
export function priceText(price: number, { symbol, decimals }: PriceLook): string {
  'worklet';
  const text = decimals === undefined ? String(Math.abs(price)) : Math.abs(price).toFixed(decimals);
  const [whole = '', fraction] = text.split('.');
  let grouped = whole.slice(-3);
  for (let rest = whole.slice(0, -3); rest; rest = rest.slice(0, -2))
    grouped = `${rest.slice(-2)},${grouped}`;
  return `${price < 0 ? '-' : ''}${symbol}${grouped}${fraction ? `.${fraction}` : ''}`;
}

const UNITS = [
  { size: 1e7, unit: 'Cr' },
  { size: 1e5, unit: 'L' },
  { size: 1e3, unit: 'K' },
];

/**
 * A label beside a chart: 12.50L. It has enough decimals to differ from a price that is one `step` away. Prices below 1
 * have at least five, unless the chart goes beyond 1. Empty for 0 and below, which are no prices.
 */
export function priceLabel(price: number, step: number, highest: number): string {
  if (!(price > 0)) return '';
  const { size, unit } = UNITS.find(({ size }) => price >= size) ?? { size: 1, unit: '' };
  const least = price < 1 && highest <= 1 ? 5 : 2;
  const decimals = step > 0 ? Math.min(8, Math.max(least, Math.ceil(-Math.log10(step / size)))) : least;
  // cuts digits instead of rounding, but first rounds off the tiny errors of binary fractions
  return (price / size).toFixed(decimals + 1).slice(0, -1) + unit;
}
