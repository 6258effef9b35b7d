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

/** The price of now, a little better or worse. */
export const priceAt = (price: unknown, factor: number, precision: number) =>
  cutAmount(multiply(price, factor), precision);

interface Market {
  isBuy: boolean;
  /** The one of now. */
  currentPrice: number | undefined;
  precision: number;
}

/** The price of a limit order, which the user types or picks as a part of the one of now. It begins a little better. */
export function useLimitPrice({ isBuy, currentPrice, precision }: Market) {
  const first = isBuy ? { label: '-2%', value: 0.98 } : { label: '+2%', value: 1.02 };
  const [share, setShare] = useState<string | undefined>(first.label);
  const [price, setPrice] = useState(() => priceAt(currentPrice, first.value, precision));
  return {
    price,
    /** The label of the part that was picked. */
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
