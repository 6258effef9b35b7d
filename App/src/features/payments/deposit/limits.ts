import { firstAmountIn } from '@/core/money/parse';
import type { AmountRules } from '@/features/shared/orders/checkAmount';

interface Limits {
  min?: string | number;
  max?: string | number;
}

/**
 * The rules for the amount of a deposit. The limits are texts such as "₹10,000 a day". A maximum without a number
 * allows nothing.
 */
export const depositRules = ({ min, max }: Limits = {}): AmountRules => ({
  least: firstAmountIn(min),
  most: max && firstAmountIn(max),
  words: {
    tooLittle: `You cannot deposit less than ${min}`,
    tooMuch: `You cannot deposit more than ${max}`,
  },
});
