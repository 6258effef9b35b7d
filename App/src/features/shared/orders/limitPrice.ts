import { cutAmount, multiply } from '@/core/money/decimal';
import { type CurrencyOptions, formatCurrency } from '@/core/money/format';
import { checkAmount } from './checkAmount';

export interface PriceRange {
  inputRangeMin?: string;
  inputRangeMax?: string;
}

/** The price of now, a little better or worse. */
export const priceAt = (price: unknown, factor: number, precision: number) =>
  cutAmount(multiply(price, factor), precision);

/** Whether an order can wait for this price, and what to say if not, with limits that read as `format` says. */
export function judgePrice(price: string, range: PriceRange, format: CurrencyOptions) {
  const { inputRangeMin: least, inputRangeMax: most } = range;
  const { flaw, error } = checkAmount(price, {
    least,
    most,
    words: {
      tooLittle: `Min limit price: ${formatCurrency(least, format)}`,
      tooMuch: `Max limit price: ${formatCurrency(most, format)}`,
    },
  });
  return { isFine: flaw === undefined, error };
}
