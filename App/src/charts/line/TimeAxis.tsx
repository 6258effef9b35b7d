import { StyleSheet, View } from 'react-native';
import type { TimeFormat } from '@/charts/model/ranges';
import { formatFor, timeLabel } from '@/charts/model/texts';
import { Label } from '@/design-system/basics/Label';
import { textStyles } from '@/design-system/theme/typography';
import { useTheme } from '@/design-system/theme/useTheme';
import { type PlotState, usePlot } from './PlotState';
import type { Plot } from './plot';
import { nearest } from './reading';

/** Where the labels stand: in the middle of as many equal parts of the chart. */
const PLACES = [0.1, 0.3, 0.5, 0.7, 0.9];

/** The time that is drawn at each of these places. */
export const timesAt = ({ lines }: Plot, places: readonly number[]): (number | undefined)[] => {
  const [line] = lines;
  return places.map((place) => line?.points[nearest(line.places, place)]?.time);
};

export function TimeAxis({ state, format }: { state: PlotState; format?: TimeFormat }) {
  const { text } = useTheme();
  const labels = usePlot(state, (plot) => {
    const times = timesAt(plot, PLACES);
    const fitting = format ?? formatFor((times.at(-1) ?? 0) - (times[0] ?? 0));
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
