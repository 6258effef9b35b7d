import { cutAmount } from '@/core/money/decimal';
import { formatCurrency, groupIndian } from '@/core/money/format';

/**
 * An amount of what the user pays with: rupees for a purchase, with paise only where there are any (₹12.50, but
 * ₹1,000), or coins for a sale.
 */
export const paymentText = (amount: unknown, isBuy: boolean, coinDecimals?: number) =>
  isBuy ? formatCurrency(amount).replace(/\.00$/, '') : groupIndian(cutAmount(amount, coinDecimals));
