import { multiply, roundAmount, subtract } from '@/core/money/decimal';

/** The part of what a sale of coins brings that the exchange has to pay to the tax office. */
export const RATE = 0.01;
/** The name of the tax, as users read it. */
export const TAX = `TDS (${100 * RATE}%)`;

/** Deducts the tax from the rupees that a sale of coins brings. The user gets the rest. */
export function deductTax(brings: unknown) {
  const tax = Number(roundAmount(multiply(brings, RATE), 2));
  return { tax, gets: Number(subtract(brings, tax)) };
}
