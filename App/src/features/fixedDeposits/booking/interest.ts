import dayjs from 'dayjs';
import { add, cutAmount, divide, multiply, roundAmount } from '@/core/money/decimal';
import { own } from '@/core/records';

/** Months between two payments of interest, by the form's words for them. All other deposits pay it at the end, and it earns interest until then. */
const cycles = { Monthly: 1, Quarterly: 3, 'Half Yearly': 6, Annually: 12 };

/** Whether interest is paid at the end, which the issuer calls "Cumulative" and the form "At Maturity". */
export const isPaidAtEnd = (frequency: string) => ['Cumulative', 'At Maturity'].includes(frequency);

/** Interest that is paid out, and so earns no interest itself. */
const simpleInterest = (principal: number, rate: number, months: number) =>
  divide(multiply(multiply(principal, rate), months), 1200);

/** What a deposit earns until its end, in rupees. The rate is in percent a year. */
export function totalInterest(principal: number, rate: number, months: number, frequency: string): number {
  if (!isPaidAtEnd(frequency)) return Number(simpleInterest(principal, rate, months));
  return principal * (1 + rate / 100) ** (months / 12) - principal;
}

/** What the user has received by the end, principal and interest, in whole rupees. */
export function maturedAmount(principal: number, rate: number, months: number, frequency: string): number {
  if (!isPaidAtEnd(frequency))
    return Number(roundAmount(add(principal, simpleInterest(principal, rate, months)), 0));
  return Math.round(principal * (1 + rate / 100) ** (months / 12));
}

/** What the user gets each time that interest is paid. */
export function interestPerCycle(principal: number, rate: number, months: number, frequency: string): number {
  const total = cutAmount(simpleInterest(principal, rate, months), 2);
  const cycle = own(cycles, frequency);
  return Number(cycle ? cutAmount(divide(multiply(total, cycle), months), 2) : total);
}

/** The last day of a deposit that begins today. */
export const maturityDate = (months: number) => dayjs().add(months, 'month').format('DD MMM, YYYY');
