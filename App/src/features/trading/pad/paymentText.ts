import { cutAmount } from '@/core/money/decimal';
import { formatCurrency, groupIndian } from '@/core/money/format';

/** What is paid with: rupees, with paise only where there are any (₹12.50, but ₹1,000), or coins. */
export const paymentText = (amount: unknown, isBuy: boolean, coinDecimals?: number) =>
  isBuy ? formatCurrency(amount).replace(/\.00$/, '') : groupIndian(cutAmount(amount, coinDecimals));
