import { cutAmount, multiply, percentOf, roundAmount, subtract } from '@/core/money/decimal';
import { own } from '@/core/records';

type ByPeriod<T> = Readonly<Record<string, T>>;

/** The past returns of a fund, by the key of the period. */
export interface PastReturns {
  /** In percent a year. */
  returns?: ByPeriod<number>;
  /** Over how many years each kind of investment has grown. */
  duration_set?: ByPeriod<Readonly<Record<string, number>>>;
  /** What a plan over that period is worth, for each rupee of its monthly instalment. */
  sipReturnsData?: ByPeriod<number>;
}

export interface Period {
  key: string;
  label: string;
  /** In years. */
  value?: number;
}

/**
 * The factor by which an amount has grown. `undefined` if it is not known, for example because the fund is too young.
 */
function factorOf(type: string, period: string, past: PastReturns) {
  const { returns = {}, duration_set = {}, sipReturnsData = {} } = past;
  if (type !== 'LUMPSUM') return own(sipReturnsData, period);
  const yearly = own(returns, period);
  const years = own(duration_set, period)?.LUMPSUM;
  if (yearly === undefined || years === undefined) return undefined;
  // the power of 1.15 may end in ...4999, which would cost the user a rupee
  return roundAmount((1 + yearly / 100) ** years, 12);
}

/** What has become of an amount that was invested once ("LUMPSUM"), or else every month, in whole rupees. */
export function pastResult(amount: number, type: string, period: Period | undefined, past: PastReturns) {
  const invested = type === 'LUMPSUM' ? amount : amount * 12 * (period?.value ?? 1);
  const factor = period && factorOf(type, period.key, past);
  if (factor === undefined) return { invested };
  const worth = cutAmount(multiply(amount, factor), 0);
  const gain = invested > 0 ? roundAmount(percentOf(subtract(worth, invested), invested), 2) : undefined;
  return { invested, worth, gain };
}
