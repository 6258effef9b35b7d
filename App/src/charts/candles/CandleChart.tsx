import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { ChartSkeleton } from '@/charts/ChartSkeleton';
import { describeChart } from '@/charts/line/describeChart';
import { PRICES, PriceLabels, stepsFor } from '@/charts/line/PriceAxis';
import { useBoxWidth } from '@/charts/line/useBoxWidth';
import type { Candle } from '@/charts/model/points';
import { heightOf } from '@/charts/model/scale';
import { momentText, type PriceLook, priceText } from '@/charts/model/texts';
import { type EmptyTexts, NothingToShow } from '@/charts/NothingToShow';
import { Passing } from '@/charts/Passing';
import { currencySymbol } from '@/core/money/format';
import { watchWheel } from '@/core/platform/wheel';
import { adjustable } from '@/design-system/fields/adjustable';
import { useShared } from '@/design-system/slides/useShared';
import { CandleLayer } from './CandleLayer';
import { Marker } from './Marker';
import { useReach } from './useReach';
import { NONE, useView } from './useView';

export interface CandleChartProps {
  /** Oldest first. The same list as long as nothing in it has changed. */
  candles: readonly Candle[];
  isLoading?: boolean;
  /** Loads the candles again. The link for it appears only when there are none. */
  onRetry?: () => unknown;
  emptyTexts?: EmptyTexts;
  /** How many decimals a price has. */
  decimals?: number;
  currency?: string;
  /** What it shows, for those who do not see it: "Bitcoin, 1D". */
  label?: string;
  height?: number;
}

/** A candle chart: each candle shows how a price moved in one stretch of time. */
export function CandleChart({ candles, isLoading, height = 385, ...props }: CandleChartProps) {
  const { onRetry, emptyTexts, decimals, currency = 'INR', label = 'Prices' } = props;
  const [{ shown, turn }, setShown] = useState({ shown: candles, turn: 0 });
  if (shown !== candles) setShown({ shown: candles, turn: turn + 1 });
  if (!candles.length) {
    return isLoading ? (
      <ChartSkeleton height={height} />
    ) : (
      <NothingToShow height={height} texts={emptyTexts} onRetry={onRetry} />
    );
  }
  const look = { symbol: currencySymbol(currency), decimals };
  // a new list of candles starts afresh: the newest ones are visible, and none is chosen
  return (
    <Passing isPassing={isLoading}>
      <Candles key={turn} candles={candles} look={look} label={label} height={height} />
    </Passing>
  );
}

/** Room for the bubble above the candles, and for half a label below them. */
const TOP = 64;
const BOTTOM = 12;

interface CandlesProps {
  candles: readonly Candle[];
  look: PriceLook;
  label: string;
  height: number;
}

function Candles({ candles, look, label, height }: CandlesProps) {
  const { width, ...box } = useBoxWidth();
  const size = { width: width - PRICES, height: height - TOP - BOTTOM };
  const view = useView(candles.length, size.width);
  const { reach, ...scale } = useReach(candles, view);
  const { start, span } = view;

  const turned = useEffectEvent(view.turn);
  const { ref } = box;
  useEffect(() => watchWheel(ref.current!, (turn) => turned(turn)), [ref]);

  const chosen = useShared(view.chosen, NONE);
  const told = candles[chosen] ?? candles.at(-1)!;
  const facts = [
    ['High', priceText(told.high, look)],
    ['Low', priceText(told.low, look)],
    ['Time', momentText(told.time, true)],
  ] as const;
  const slider = adjustable({
    label: describeChart({ label, lines: [{ points: pricesOf(candles) }], look, hasClock: true }),
    min: 0,
    max: candles.length - 1,
    // the first step leads to the newest one
    now: chosen === NONE ? candles.length : chosen,
    text: facts.map((fact) => fact.join(' ')).join(', '),
    step: 1,
    next: 'ArrowUp',
    onValue: view.show,
  });
  const keys = {
    ...slider,
    'aria-valuenow': Math.min(slider['aria-valuenow'] ?? 0, candles.length - 1),
    onKeyDown(event: { key: string; preventDefault(): void }) {
      if (event.key === '+') view.zoom(1.1);
      else if (event.key === '-') view.zoom(1 / 1.1);
      else if (event.key === 'Escape') view.chosen.set(NONE);
      else slider.onKeyDown(event);
    },
  };
  const steps = stepsFor(height);
  return (
    <View {...box} style={{ height, paddingTop: TOP }}>
      <View style={styles.row}>
        <GestureDetector gesture={view.gesture} touchAction="pan-y">
          <View
            {...keys}
            onPointerMove={({ nativeEvent: { pointerType, buttons, offsetX } }) => {
              if (pointerType === 'mouse' && !buttons) view.choose(offsetX);
            }}
            onPointerLeave={({ nativeEvent: { pointerType } }) => {
              if (pointerType === 'mouse') view.chosen.set(NONE);
            }}
            style={size}
          >
            {chosen !== NONE && (
              <Marker candle={chosen} start={start} span={span} facts={facts} size={size} beyond={PRICES} />
            )}
            <CandleLayer candles={candles} size={size} start={start} span={span} {...scale} />
          </View>
        </GestureDetector>
        <View aria-hidden pointerEvents="none" style={{ width: PRICES }}>
          <PriceLabels
            scale={reach}
            above={Math.floor(heightOf(candles.at(-1)!.close, reach) * steps)}
            height={size.height}
            steps={steps}
          />
        </View>
      </View>
    </View>
  );
}

/** All prices of the candles in one list, for the description that screen readers get. */
const pricesOf = (candles: readonly Candle[]) =>
  candles.flatMap(({ time, open, high, low, close }) =>
    [open, high, low, close].map((price) => ({ time, price })),
  );

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
