import { cutAmount, multiply } from '@/core/money/decimal';
import { formatCurrency } from '@/core/money/format';
import { checkAmount } from '@/features/shared/orders/checkAmount';

export interface PriceRange {
  inputRangeMin?: string;
  inputRangeMax?: string;
}

/** The price of now, a little better or worse. */
export const priceAt = (price: unknown, factor: number, precision: number) =>
  cutAmount(multiply(price, factor), precision);

/** Whether an order can wait for this price, and what to say if not. */
export function judgePrice(price: string, range: PriceRange, isBuy: boolean, precision: number) {
  const { inputRangeMin: least, inputRangeMax: most } = range;
  const { flaw } = checkAmount(price, { verb: 'order', least, most });
  const show = (limit: unknown) => formatCurrency(limit, { precision, stripSymbols: !isBuy });
  return {
    isFine: flaw === undefined,
    error:
      flaw === 'tooLittle'
        ? `Min limit price: ${show(least)}`
        : flaw === 'tooMuch'
          ? `Max limit price: ${show(most)}`
          : '',
  };
}
