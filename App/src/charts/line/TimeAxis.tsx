import { StyleSheet, View } from 'react-native';
import type { TimeFormat } from '@/charts/model/ranges';
import { formatFor, timeLabel } from '@/charts/model/texts';
import { Label } from '@/design-system/basics/Label';
import { textStyles } from '@/design-system/theme/typography';
import { useTheme } from '@/design-system/theme/useTheme';
import { type PlotState, usePlot } from './PlotState';
import type { Plot } from './plot';
import { nearest } from './reading';

/** Places of the labels as shares of the width: the middles of five equal parts. */
const PLACES = [0.1, 0.3, 0.5, 0.7, 0.9];

/** The greatest distance between a label and the point whose time it shows, as a share of the width. */
const NEAR = 0.101;

/** The time of the point at each of these places, or `undefined` where no point is near. */
export const timesAt = ({ lines: [line] }: Plot, places: readonly number[]): (number | undefined)[] =>
  places.map((place) => {
    const point = line ? nearest(line.places, place) : 0;
    return Math.abs((line?.places[point] ?? place) - place) <= NEAR ? line?.points[point]?.time : undefined;
  });

export function TimeAxis({ state, format }: { state: PlotState; format?: TimeFormat }) {
  const { text } = useTheme();
  const labels = usePlot(state, (plot) => {
    const times = timesAt(plot, PLACES);
    const known = times.filter((time) => time !== undefined);
    const fitting = format ?? formatFor((known.at(-1) ?? 0) - (known[0] ?? 0));
    const labels = times.map((time) => (time ? timeLabel(time, fitting) : ''));
    return labels.map((label, i) => (label === labels[i - 1] ? '' : label));
  });
  return (
    <View style={styles.row}>
      {labels.map((label, i) => (
        <Label
          // biome-ignore lint/suspicious/noArrayIndexKey: the labels stay where they are
          key={i}
          size={textStyles.graphValue}
          weight={700}
          color={text.grey01_black04}
          style={styles.label}
        >
          {label}
        </Label>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  label: { flex: 1, textAlign: 'center' },
});
