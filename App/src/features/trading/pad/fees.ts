import { add, compare, cutAmount, divide, multiply, roundAmount } from '@/core/money/decimal';
import { parseAmount } from '@/core/money/parse';

/** How the backend describes fees that come on top of an order. */
export interface Fees {
  isFeeOutEnabledCoin?: boolean;
  /** As a part of the order: 0.002. */
  net_fee_factor?: number;
  /** The largest order that the balance covered when the page was made. */
  max_trade_amount?: number;
  /** The backend itself works out the total cost of each order. */
  isFadeEnabled?: boolean;
  total_payable_amount?: number;
}

/** An order with its fees. */
export const withFees = (amount: unknown, { net_fee_factor = 0 }: Fees, decimals: number): string =>
  roundAmount(multiply(amount, add(1, net_fee_factor)), decimals);

/**
 * The largest order that the balance covers with its fees. Undefined when no fees come on top, or the balance is
 * unknown.
 */
export function largestOrder(balance: unknown, fees: Fees, decimals: number): string | undefined {
  const { isFeeOutEnabledCoin, isFadeEnabled, net_fee_factor, max_trade_amount } = fees;
  if (!(isFeeOutEnabledCoin || isFadeEnabled) || parseAmount(balance) === undefined) return undefined;
  // the balance may have changed since the page was made
  if (net_fee_factor) {
    const exact = divide(balance, add(1, net_fee_factor));
    const rounded = roundAmount(exact, decimals);
    // what it costs is rounded, too
    const fits = compare(withFees(rounded, fees, decimals), balance) <= 0;
    return fits ? rounded : cutAmount(exact, decimals);
  }
  if (!max_trade_amount) return undefined;
  return cutAmount(compare(max_trade_amount, balance) < 0 ? max_trade_amount : balance, decimals);
}
