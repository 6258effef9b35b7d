import type { Size } from '@/charts/line/corners';
import type { Candle } from '@/charts/model/points';
import { heightOf, type PriceScale, roomy } from '@/charts/model/scale';

/**
 * The visible part of the candles: where it starts, and how many it spans. Both are counted in candles and can be
 * fractions.
 */
export interface View {
  start: number;
  span: number;
}

/**
 * The fewest and the most candles in the view: fewer would look like bars, more like hairs. A shorter series is shown
 * whole.
 */
const FEWEST = 40;
const MOST = 50;

const clamp = (value: number, least: number, most: number) => {
  'worklet';
  return Math.min(most, Math.max(least, value));
};

/** Limits a view to the candles that exist, and to the allowed number of them. */
export function viewOf({ start, span }: View, count: number): View {
  'worklet';
  const fitting = clamp(span, Math.min(FEWEST, count), Math.min(MOST, count));
  return { start: clamp(start, 0, count - fitting), span: fitting };
}

/** Zooms a view. The candle at `at`, a share of the width, stays in its place. */
export function zoomed({ start, span }: View, factor: number, at: number, count: number): View {
  'worklet';
  const { span: next } = viewOf({ start, span: span / factor }, count);
  return viewOf({ start: start + at * (span - next), span: next }, count);
}

/** The nearest view that shows the whole candle. */
export const viewWith = (candle: number, { start, span }: View, count: number): View =>
  viewOf({ start: clamp(start, candle + 1 - span, candle), span }, count);

/** The candle at this share of the width. */
export function candleAt(at: number, { start, span }: View, count: number): number {
  'worklet';
  return clamp(Math.floor(start + at * span), 0, count - 1);
}

/** The first visible candle. Never below 0, although a gliding view can slightly overshoot the oldest candle. */
const firstOf = ({ start }: View) => {
  'worklet';
  return Math.max(0, Math.floor(start));
};

/** The price range of the visible candles. */
export function reachOf(candles: readonly Candle[], view: View): PriceScale {
  'worklet';
  let [min, max] = [Number.POSITIVE_INFINITY, Number.NEGATIVE_INFINITY];
  const end = Math.min(candles.length, view.start + view.span);
  for (let i = firstOf(view); i < end; i++) {
    min = Math.min(min, candles[i]!.low);
    max = Math.max(max, candles[i]!.high);
  }
  return roomy(min, max);
}

/** Width of a candle's body as a share of its place; its greatest width, and that of the wick, in pixels. */
const BODY = 0.7;
const WIDEST = 12;
const WICK = 1;

/** The outlines of all rising candles on show, or of all falling ones; `grown` is the share of their height. */
export function outlineOf(
  candles: readonly Candle[],
  isRising: boolean,
  view: View,
  scale: PriceScale,
  { width, height }: Size,
  grown = 1,
): string {
  'worklet';
  const { start, span } = view;
  const place = width / span;
  const body = Math.min(WIDEST, BODY * place);
  const end = Math.min(candles.length, start + span);
  let outline = '';
  for (let i = firstOf(view); i < end; i++) {
    const { open, high, low, close } = candles[i]!;
    if (close >= open !== isRising) continue;
    const middle = heightOf((open + close) / 2, scale);
    const bar = (upper: number, lower: number, breadth: number) => {
      const top = height * (middle + grown * (heightOf(upper, scale) - middle));
      const bottom = height * (middle + grown * (heightOf(lower, scale) - middle));
      const left = (i + 0.5 - start) * place - breadth / 2;
      const tall = Math.max(1, bottom - top);
      // one decimal is precise enough, and keeps the path short
      return `M${left.toFixed(1)} ${top.toFixed(1)}h${breadth.toFixed(1)}v${tall.toFixed(1)}h-${breadth.toFixed(1)}z`;
    };
    outline += bar(high, low, WICK) + bar(Math.max(open, close), Math.min(open, close), body);
  }
  return outline;
}
