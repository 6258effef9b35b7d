import { type ReactNode, useDeferredValue, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Tick } from '@/charts/model/live';
import type { Point } from '@/charts/model/points';
import type { TimeFormat } from '@/charts/model/ranges';
import type { PriceLook } from '@/charts/model/texts';
import { holdPage } from '@/core/platform/holdPage';
import { useSeen } from '@/core/react/focus';
import { type Select, useStore } from '@/data/store/useStore';
import { Cursor } from './Cursor';
import { PlotLine } from './PlotLine';
import { PlotState } from './PlotState';
import { PRICES, PriceAxis, stepsFor } from './PriceAxis';
import type { Series } from './plot';
import { Readable } from './Readable';
import { TimeAxis } from './TimeAxis';
import { useBoxWidth } from './useBoxWidth';
import { useCursor } from './useCursor';

export interface ChartLine {
  /** Oldest first. The same list as long as nothing in it has changed. */
  points: readonly Point[];
  /** A colour value. */
  colour: string;
  /** The name of the line, for when several are compared. */
  name?: string;
}

export interface LineChartProps extends Omit<Series, 'lines'> {
  /** One line; or several to compare. */
  lines: readonly ChartLine[];
  /** The live price, which continues the first line. */
  live?: Select<Tick | undefined>;
  look: PriceLook;
  /** What it shows, for those who do not see it: "Bitcoin, 1D". */
  label?: string;
  /** The cursor tells the time of day. */
  hasClock?: boolean;
  /** Shows times below the lines: in this format, or in one that fits the range. */
  hasTimes?: boolean;
  timeFormat?: TimeFormat;
  /** Shows prices beside the lines. */
  hasPrices?: boolean;
  height: number;
}

/** Room for the bubble above the lines; for each further price in it; and for the times below. */
const TOP = 52;
const FURTHER = 16;
const TIMES = 24;

/** Hands the live price to the chart without rendering the chart again. */
function Follow({ state, live }: { state: PlotState; live: Select<Tick | undefined> }) {
  const tick = useStore(live);
  const isSeen = useSeen();
  useEffect(() => {
    if (tick && isSeen) state.add(tick);
  }, [state, tick, isSeen]);
  return null;
}

/** Draws its children only after the lines are on the screen. */
const Afterwards = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;

/**
 * A chart of price lines, which change their shape smoothly. The first one continues with the live price. Pointing at
 * the chart shows the prices of that time.
 */
export function LineChart({ lines, live, look, hasClock = false, timeFormat, ...props }: LineChartProps) {
  const { label = 'Prices', hasPrices = true, hasTimes = false, height, ...told } = props;
  const series = { ...told, lines: lines.map(({ points }) => points) };
  const [state] = useState(() => new PlotState(series));
  useLayoutEffect(() => state.show(series, live !== undefined));

  const { width, ...box } = useBoxWidth();
  const beyond = hasPrices ? PRICES : 0;
  const top = TOP + FURTHER * (lines.length - 1);
  const size = useMemo(
    () => ({ width: width - beyond, height: height - top - (hasTimes ? TIMES : 0) }),
    [width, beyond, height, top, hasTimes],
  );
  const { press, mouse, read, leave, ...cursor } = useCursor(state, size);
  const { isShown } = cursor;
  const { ref } = box;
  useEffect(() => holdPage(ref.current!, () => isShown.get()), [ref, isShown]);
  return (
    <View {...box} style={{ height, paddingTop: top }}>
      <View style={styles.row}>
        <Readable {...{ press, mouse, read, leave, label, lines, look, hasClock, size }}>
          {lines.map(({ colour }, i) => (
            <PlotLine
              // biome-ignore lint/suspicious/noArrayIndexKey: a line turns into the one that takes its place
              key={i}
              state={state}
              line={i}
              size={size}
              colour={colour}
              isLive={Boolean(live) && i === 0}
            />
          ))}
          <Afterwards>
            {live && <Follow state={state} live={live} />}
            <Cursor {...cursor} lines={lines} size={size} beyond={beyond} look={look} hasClock={hasClock} />
          </Afterwards>
        </Readable>
        {hasPrices && (
          <View aria-hidden pointerEvents="none" style={{ width: PRICES }}>
            <PriceAxis state={state} height={size.height} steps={stepsFor(height)} />
          </View>
        )}
      </View>
      {hasTimes && (
        <View aria-hidden pointerEvents="none" style={[styles.times, { width: size.width }]}>
          <TimeAxis state={state} format={timeFormat} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  times: { paddingTop: 10 },
});
