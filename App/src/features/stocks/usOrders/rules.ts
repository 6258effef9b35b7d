import { cutAmount, multiply } from '@/core/money/decimal';
import { type CurrencyOptions, formatCurrency } from '@/core/money/format';
import { type AmountRules, checkAmount, type Verdict } from '@/features/shared/orders/checkAmount';
import { judgePrice, type PriceRange } from '@/features/shared/orders/limitPrice';

export const DOLLARS = { currency: 'USD' } as const satisfies CurrencyOptions;
export const SHARES = { currency: '', precision: 2, stripTrailingZeros: true } as const;

const recharge = { recharge: 'Recharge Wallet', decimals: 2 } as const;

export interface Order {
  isBuy: boolean;
  isLimit: boolean;
}

/** Market purchases are sized in dollars, all other orders in shares. */
export const isInDollars = ({ isBuy, isLimit }: Order) => isBuy && !isLimit;

/** The limits for the size of an order. `balance` is what the user can spend or sell. */
export function sizeRules(order: Order, range: PriceRange, balance: number | undefined): AmountRules {
  const { isBuy, isLimit } = order;
  const least = isLimit ? '1' : cutAmount(range.inputRangeMin);
  if (isInDollars(order))
    return {
      least,
      balance,
      ...recharge,
      words: {
        tooLittle: `Min amount to proceed: $${least}`,
        short: 'You do not have enough balance.',
      },
    };
  const most = cutAmount(range.inputRangeMax);
  return {
    least,
    most: isBuy ? undefined : most,
    // the cost of a limit purchase is known only with its price, on the next page
    balance: isBuy ? undefined : balance,
    words: {
      tooLittle: `Min shares to proceed: ${least}`,
      tooMuch: `Max shares to proceed: ${most}`,
      short: 'You do not have enough shares.',
    },
  };
}

interface LimitOrder {
  isBuy: boolean;
  shares: unknown;
  range: PriceRange;
  wallet: number | undefined;
}

/** Judges the price of a limit order, and whether the user can pay for all shares at that price. */
export function judgeLimit(price: string, { isBuy, shares, range, wallet }: LimitOrder): Verdict {
  const { isFine, error } = judgePrice(price, range, DOLLARS);
  if (!isFine) return { error: error || `Min limit price: ${formatCurrency(range.inputRangeMin, DOLLARS)}` };
  if (!isBuy) return { error: '', leadsTo: 'next' };
  return checkAmount(multiply(price, shares), {
    balance: wallet,
    ...recharge,
    words: { short: "You don't have enough wallet balance" },
  });
}
