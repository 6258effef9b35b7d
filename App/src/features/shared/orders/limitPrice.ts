import { useState } from 'react';
import { Keyboard } from 'react-native';
import { cutAmount, multiply } from '@/core/money/decimal';
import { type CurrencyOptions, formatCurrency } from '@/core/money/format';
import { checkAmount } from './checkAmount';
import type { Share } from './useAmount';

export interface PriceRange {
  inputRangeMin?: string;
  inputRangeMax?: string;
}

/** The price times a factor: 0.98 is 2% below it. */
export const priceAt = (price: unknown, factor: number, precision: number) =>
  cutAmount(multiply(price, factor), precision);

interface Market {
  isBuy: boolean;
  /** The coin's current price. */
  currentPrice: number | undefined;
  precision: number;
}

/**
 * The price of a limit order: typed, or picked by its distance from the current price. It starts slightly better than
 * the current one.
 */
export function useLimitPrice({ isBuy, currentPrice, precision }: Market) {
  const first = isBuy ? { label: '-2%', value: 0.98 } : { label: '+2%', value: 1.02 };
  const [share, setShare] = useState<string | undefined>(first.label);
  const [price, setPrice] = useState(() => priceAt(currentPrice, first.value, precision));
  return {
    price,
    /** Label of the picked distance, such as "-2%". */
    share,
    type: (text: string) => {
      setShare(undefined);
      setPrice(text);
    },
    pick: ({ label, value }: Share) => {
      Keyboard.dismiss();
      setShare(label);
      setPrice(priceAt(currentPrice, value, precision));
    },
  };
}

/**
 * Whether a limit order can have this price, and the error message if not. `format` is for the limits in that message.
 */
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
