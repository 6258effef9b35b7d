/*
 * Feeds the candle chart made-up prices for the sample pages: a coin with ranges to switch, a
 * short series, a flat candle, and the loading and empty states. One generator works out the
 * series. The coin keeps its selected range in its own state and hands the finished chart to
 * AssetChart as an element.
 */
import { createElement, useMemo, useState } from 'react';
import { AssetChart } from '@/charts/AssetChart';
import type { Candle } from '@/charts/model/points';
import { RANGES } from '@/charts/model/ranges';
import { fromCode, named, type Samples } from '@/design-system/frame/samples';
import { CandleChart } from './CandleChart';

const HOUR = 3_600_000;
const now = Math.floor(Date.now() / HOUR) * HOUR;

/** Random-looking candles, which are the same at each visit. */
function wandering(count: number, step: number, first: number, drift: number): readonly Candle[] {
  // The remainder keeps the sign of the sine, so this lies between -1 and 1, and a drift of 0.004
  // moves a close by less than 0.4 %.
  const chance = (i: number) => (Math.sin(i * i + 99 * drift) * 1000) % 1;
  let open = first;
  return Array.from({ length: count }, (_, i) => {
    const close = open * (1 + drift * chance(i));
    const high = Math.max(open, close) * (1 + (drift / 2) * Math.abs(chance(-i)));
    const low = Math.min(open, close) * (1 - (drift / 2) * Math.abs(chance(2 * i)));
    const candle = { time: now - (count - i) * step, open, high, low, close };
    open = close;
    return candle;
  });
}

const steps = [HOUR / 4, 2 * HOUR, 8 * HOUR, 96 * HOUR];

/** A candle chart inside an `AssetChart`, with the buttons below it. */
function Coin() {
  const [selected, onSelect] = useState(0);
  // The chart takes a new list for a new series and starts its view afresh, so the list must stay
  // the same until the range changes.
  const candles = useMemo(
    () => wandering(96, steps[selected]!, 5612345.1, 0.004 * (1 + selected)),
    [selected],
  );
  return createElement(AssetChart, {
    ranges: RANGES,
    selected,
    onSelect,
    onCandles: () => {},
    isCandles: true,
    candles: createElement(CandleChart, { candles, decimals: 2, label: 'Bitcoin' }),
  });
}

/**
 * High equals low here, so the price scale has to make room of its own. The body is drawn 1 pixel
 * tall, and counts as rising because the close is not below the open.
 */
const still: Candle = { time: now, open: 85.4, high: 85.4, low: 85.4, close: 85.4 };
const small = (props: Partial<Parameters<typeof CandleChart>[0]>) =>
  fromCode(CandleChart, { candles: [], height: 220, decimals: 2, ...props });

export const samples: Samples = {
  title: 'Candles',
  about:
    'Drag to see older ones, pinch to see more. A tap, a mouse or the arrow keys tell the prices of one.',
  group: 'charts',
  nodes: [
    named('A coin', fromCode(Coin, {})),
    named('A few', small({ candles: wandering(9, HOUR, 0.001524, 0.02), decimals: 6 })),
    named('One, whose price has not moved', small({ candles: [still] })),
    named('On their way', small({ isLoading: true })),
    named('None', small({ onRetry: () => {} })),
  ],
};
