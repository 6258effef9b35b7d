import { StyleSheet, View } from 'react-native';
import { heightOf, type PriceScale } from '@/charts/model/scale';
import { priceLabel } from '@/charts/model/texts';
import { Label } from '@/design-system/basics/Label';
import { textStyles } from '@/design-system/theme/typography';
import { useTheme } from '@/design-system/theme/useTheme';
import { type PlotState, usePlot } from './PlotState';

/** Pixels that the labels take beside a chart. */
export const PRICES = 48;

/** Nine steps on a chart of the usual height; one fewer for each 41 pixels. */
export const stepsFor = (height: number) => Math.max(1, Math.trunc(9 + (4 * (height - 385)) / 165));

interface Place {
  /** Pixels between the highest and the lowest label. */
  height: number;
  /** The number of equal steps between the two. */
  steps: number;
}

/** The prices of the scale, each at its own height. Those around the latest price stand out. */
export function PriceAxis({ state, height, steps }: Place & { state: PlotState }) {
  const scale = usePlot(state, ({ lines }) => lines[0]?.scale);
  const above = usePlot(state, ({ lines: [line] }) => {
    const latest = line?.points.at(-1)?.price;
    return line?.scale && latest !== undefined ? Math.floor(heightOf(latest, line.scale) * steps) : undefined;
  });
  return scale && <PriceLabels scale={scale} above={above} height={height} steps={steps} />;
}

/** `above` is the last step that begins above the latest price. */
export function PriceLabels({ scale, above, height, steps }: Place & { scale: PriceScale; above?: number }) {
  const { text } = useTheme();
  const step = (scale.max - scale.min) / steps;
  return Array.from({ length: steps + 1 }, (_, i) => {
    const price = scale.max - step * i;
    const below = i - (above ?? Number.NaN);
    const isNear = below >= -1 && below <= 3;
    const tone = below === 0 || below === 1 ? 'white' : isNear ? 'grey02_black04' : 'grey01_black04';
    const look = [styles.text, below === 1 && styles.second];
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: the labels stay where they are
      <View key={i} style={[styles.label, { top: (height * i) / steps - LINE / 2 }]}>
        <Label size={textStyles.graphValue} weight={700} color={text[tone]} style={look}>
          {priceLabel(price, step, scale.max)}
        </Label>
      </View>
    );
  });
}

const LINE = 14;
const styles = StyleSheet.create({
  label: { position: 'absolute', left: 0, right: 0, height: LINE },
  text: { textAlign: 'right' },
  second: { opacity: 0.9 },
});
