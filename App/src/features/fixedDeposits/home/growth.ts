import { divide } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { parseAmount } from '@/core/money/parse';
import { isSame } from '@/core/records';
import { maturedAmount } from '@/features/fixedDeposits/booking/interest';

export interface Rate {
  tenure_months: number;
  /** In percent a year. */
  interest_rate: number;
}

export const rateFor = (months: number, rates: readonly Rate[] = []) =>
  parseAmount(rates.find(({ tenure_months }) => isSame(tenure_months, months))?.interest_rate) || undefined;

/** The distance between two stops of a slider, in rupees. */
const STEP = 5000;

/** The amounts at which a slider can stop: its two ends, and the multiples of `STEP` between them. */
export function amountsFrom(min: number, max: number) {
  const first = Math.floor(min / STEP);
  return {
    last: Math.ceil(max / STEP) - first,
    at: (place: number) => Math.min(max, Math.max(min, (first + place) * STEP)),
  };
}

const LAKH = 100_000;
const CRORE = 10_000_000;

/** A short text for an amount, such as ₹50000, ₹1.25 Lac or ₹1.23 Cr. */
export function inShort(rupees: number): string {
  if (rupees >= CRORE) return `${formatCurrency(divide(rupees, CRORE))} Cr`;
  return rupees >= LAKH ? `${formatCurrency(divide(rupees, LAKH))} Lac` : `₹${rupees}`;
}

export const inMonths = (months: number) => `${months} ${months > 1 ? 'Months' : 'Month'}`;

/** What the issuer pays to those who end their deposit before its time. */
export interface EarlyEnd {
  /** Percentage points that are added to the usual rate, mostly negative; or "No interest". */
  interest_rate?: number | string;
  /** For how long the deposit has run. */
  tenure_minutes?: number;
}

export const NO_INTEREST = 'No interest';
/** The twelfth part of a year, in minutes. */
const MONTH = 43_800;

export function paidBack(withdrawal: EarlyEnd, principal: number, rate: number, months: number): number {
  const { interest_rate: change, tenure_minutes: minutes } = withdrawal;
  if (change === NO_INTEREST) return principal;
  const paid = rate + (parseAmount(change) ?? 0);
  return maturedAmount(principal, paid, minutes ? minutes / MONTH : months, 'At Maturity');
}
