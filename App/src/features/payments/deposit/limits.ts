import { convertCurrencyStringToNumber as readLimit } from '@/core/money/parse';
import type { AmountRules } from '@/features/shared/orders/checkAmount';

interface Limits {
  min?: string | number;
  max?: string | number;
}

/** What can be deposited at once. The limits come as words to show, as "₹10,000 a day"; without a number they allow nothing. */
export const depositRules = ({ min, max }: Limits): AmountRules => ({
  least: readLimit(min),
  most: max && readLimit(max),
  words: {
    tooLittle: `You cannot deposit less than ${min}`,
    tooMuch: `You cannot deposit more than ${max}`,
  },
});
