import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import type { Tick } from '@/charts/model/live';
import type { Point } from '@/charts/model/points';
import type { TimeFormat } from '@/charts/model/ranges';
import type { PriceLook } from '@/charts/model/texts';
import { holdPage } from '@/core/platform/holdPage';
import { useSeen } from '@/core/react/focus';
import { type Select, useStore } from '@/data/store/useStore';
import { Cursor } from './Cursor';
import { inWords } from './inWords';
import { PlotLine } from './PlotLine';
import { PlotState } from './PlotState';
import { PRICES, PriceAxis, stepsFor } from './PriceAxis';
import type { Series } from './plot';
import { TimeAxis } from './TimeAxis';
import { useBoxWidth } from './useBoxWidth';
import { useCursor } from './useCursor';

export interface ChartLine {
  /** Oldest first. The same list as long as nothing in it has changed. */
  points: readonly Point[];
  /** A colour value. */
  colour: string;
  /** Tells it apart from the others. */
  name?: string;
}

export interface LineChartProps extends Omit<Series, 'lines'> {
  /** One line; or several to compare. */
  lines: readonly ChartLine[];
  /** The live price, which the first line goes on with. */
  live?: Select<Tick | undefined>;
  look: PriceLook;
  /** What it shows, for those who do not see it: "Bitcoin, 1D". */
  label?: string;
  /** The cursor tells the time of day. */
  hasClock?: boolean;
  /** How the times below it are written. Without, there are none. */
  timeFormat?: TimeFormat;
  hasPrices?: boolean;
  height: number;
}

/** Room for the bubble above the lines, and for the labels. */
const TOP = 52;
const TIMES = 24;

/** Follows the live price for the chart, which is not drawn again by it. */
function Follow({ state, live }: { state: PlotState; live: Select<Tick | undefined> }) {
  const tick = useStore(live);
  const isSeen = useSeen();
  useEffect(() => {
    if (tick && isSeen) state.add(tick);
  }, [state, tick, isSeen]);
  return null;
}

/** Lines of prices. They turn into one another, go on with the live price, and tell the point under a finger. */
export function LineChart({ lines, live, look, hasClock = false, timeFormat, ...props }: LineChartProps) {
  const { label = 'Prices', hasPrices = true, height, ...told } = props;
  const series = { ...told, lines: lines.map(({ points }) => points) };
  const [state] = useState(() => new PlotState(series));
  useLayoutEffect(() => state.show(series));

  const { width, ...box } = useBoxWidth();
  const beyond = hasPrices ? PRICES : 0;
  const size = useMemo(
    () => ({ width: width - beyond, height: height - TOP - (timeFormat ? TIMES : 0) }),
    [width, beyond, height, timeFormat],
  );
  const { gesture, ...cursor } = useCursor(state, size);
  const { isShown } = cursor;
  const { ref } = box;
  useEffect(() => holdPage(ref.current!, () => isShown.get()), [ref, isShown]);
  return (
    <View {...box} style={{ height, paddingTop: TOP }}>
      {live && <Follow state={state} live={live} />}
      <View style={styles.row}>
        <GestureDetector gesture={gesture} touchAction="pan-y">
          <View
            accessible
            role="img"
            accessibilityLabel={inWords({ label, lines, look, hasClock })}
            style={size}
          >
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
            <Cursor {...cursor} lines={lines} size={size} beyond={beyond} look={look} hasClock={hasClock} />
          </View>
        </GestureDetector>
        {hasPrices && (
          <View aria-hidden pointerEvents="none" style={{ width: PRICES }}>
            <PriceAxis state={state} height={size.height} steps={stepsFor(height)} />
          </View>
        )}
      </View>
      {timeFormat && (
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
