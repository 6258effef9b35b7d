import { type Candle, milliseconds } from '@/charts/model/points';
import { readDate } from '@/core/dates';
import { parseAmount } from '@/core/money/parse';

/** What a backend answers: a list for each part of the candles, oldest first. */
export interface CandleAnswer {
  /** When each candle begins. */
  x?: readonly unknown[];
  open?: readonly unknown[];
  close?: readonly unknown[];
  shadowH?: readonly unknown[];
  shadowL?: readonly unknown[];
}

/** When a candle begins: a number of seconds or of milliseconds, or a date. 0 for anything else. */
function momentOf(time: unknown): number {
  const count = parseAmount(time);
  if (count !== undefined) return milliseconds(count);
  return typeof time === 'string' ? readDate(time).valueOf() || 0 : 0;
}

/** Leaves out candles that lack a price or their time: they could not be drawn correctly. */
export const parseCandles = ({ x = [], open, close, shadowH, shadowL }: CandleAnswer): readonly Candle[] =>
  x.flatMap((time, i) => {
    const candle = {
      time: momentOf(time),
      open: parseAmount(open?.[i]),
      high: parseAmount(shadowH?.[i]),
      low: parseAmount(shadowL?.[i]),
      close: parseAmount(close?.[i]),
    };
    const isWhole = Object.values(candle).every((part) => part !== undefined) && candle.time > 0;
    return isWhole ? [candle as Candle] : [];
  });
