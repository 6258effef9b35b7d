import { type DimensionValue, StyleSheet, View } from 'react-native';
import { parseAmount } from '@/core/money/parse';
import { Text } from '@/design-system/basics/Text';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour } from '@/design-system/theme/vocabulary';
import { GrowingBar } from './kit/GrowingBar';

export interface Bar {
  percentChange: number | string;
  name?: string;
  /** The text at the end of the bar. */
  label?: string;
}

export interface BarsLook {
  /** Height of the chart in pixels. If there are both rises and falls, each get half of it. */
  barHeight?: number;
  barWidth?: DimensionValue;
  positiveBarColor?: CardColour;
  negativeBarColor?: CardColour;
}

/** Room for a label beyond the largest bar. */
const LABEL = 20;

const changeOf = ({ percentChange }: Bar) => parseAmount(percentChange) ?? 0;

/** Pixels of the tallest bar in each direction, and of each bar: negative ones hang from the line. */
export function layOut(bars: readonly Bar[], height: number) {
  const changes = bars.map(changeOf);
  const largest = Math.max(...changes.map(Math.abs));
  const [hasRise, hasFall] = [changes.some((change) => change >= 0), changes.some((change) => change < 0)];
  const room = hasRise && hasFall ? height / 2 : height;
  return {
    up: hasRise ? room : 0,
    down: hasFall ? room : 0,
    heights: changes.map((change) => (largest ? (change / largest) * room : 0)),
  };
}

/** Bars that grow from one line: upwards for a rise, downwards for a fall. */
export function Bars({ bars, barHeight = 200, ...look }: BarsLook & { bars: readonly Bar[] }) {
  const { card } = useTheme();
  const { up, down, heights } = layOut(bars, barHeight || 200);
  const name = (text = '') => (
    <Text variant="tag" weight={700} textAlign="center" numberOfLines={2}>
      {text}
    </Text>
  );
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-around' }}>
      {bars.map((bar, i) => {
        const height = heights[i] ?? 0;
        const shown = (
          <GrowingBar
            height={height}
            width={look.barWidth}
            colour={
              card[height < 0 ? (look.negativeBarColor ?? 'blue02') : (look.positiveBarColor ?? 'purple01')]
            }
          >
            <View style={styles.label}>
              <Text variant="tag" weight={700} textAlign="center" numberOfLines={1}>
                {bar.label ?? ''}
              </Text>
            </View>
          </GrowingBar>
        );
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a bar can take the place of another, and then grows anew
          <View key={i} style={{ flex: 1 }}>
            {!up && name(bar.name)}
            {!!up && <View style={[styles.up, { height: up + LABEL }]}>{height >= 0 && shown}</View>}
            <View style={{ height: 1, backgroundColor: card.black02 }} />
            {!!down && <View style={{ height: down + LABEL }}>{height < 0 && shown}</View>}
            {!!up && name(bar.name)}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  up: { justifyContent: 'flex-end' },
  // wider than its bar, so that an amount has room
  label: { marginHorizontal: '-50%', paddingVertical: 3 },
});
