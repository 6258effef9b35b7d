/*
 * Draws a row of bars whose heights are relative to the largest value, not to 100 percent. Each
 * value is parsed once, and the result feeds both the bar's height and the text above it. The
 * index in chartData ties everything together: height, text, bar and the name below are all found
 * by it. Bars and names are separate rows that line up because they share the same side padding
 * and divide the width equally. The whole chart is one image to a screen reader, with a label made
 * of the names and texts.
 */
import { StyleSheet, View } from 'react-native';
import { parseAmount } from '@/core/money/parse';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { GrowingBar } from '@/design-system/financial/kit/GrowingBar';
import { widget } from '@/design-system/frame/widget';
import { fade } from '@/design-system/theme/theme';
import { lineHeightOf } from '@/design-system/theme/typography';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, TextColour, TextVariant, Weight } from '@/design-system/theme/vocabulary';
import { LegendDot } from './LegendDot';

/**
 * One bar with its value and its name.
 */
export interface ShareBar {
  /**
   * A number or text: it goes through parseAmount before use.
   */
  percentChange: number | string;
  /**
   * Also part of the spoken label. Without a name, that label has the value alone.
   */
  name?: string;
  /**
   * A key of the theme's card colours, used for the bar, its glow and the dot beside its name.
   * Without it there is no glow, even if one is asked for.
   */
  color?: CardColour;
  /** The colour of this bar's value, in place of the chart's. */
  textColor?: TextColour;
  /** The bar glows. */
  hadGradient?: boolean;
}

export interface BarChartProps {
  chartData: readonly ShareBar[];
  /**
   * Comes second: a bar's own textColor wins, and without either the text is grey01_black04.
   */
  percentageTextColor?: TextColour;
  percentageTextWeight?: Weight;
  percentageTextVariant?: TextVariant;
  nameTextColor?: TextColour;
  nameTextWeight?: Weight;
  nameTextVariant?: TextVariant;
  /** Height of the tallest bar in pixels. */
  barHeight?: number;
  /**
   * Width of each bar in pixels, 36 by default. It does not change the spacing, as each bar stands
   * in a column with an equal share of the row.
   */
  barWidth?: number;
  /** Milliseconds in which the bars grow. */
  animationDuration?: number;
  backgroundColor?: CardColour;
  /**
   * Colour of the faint horizontal lines behind the bars, black03 by default. There are as many
   * lines as entries in chartData.
   */
  backgroundLinesColor?: CardColour;
  /**
   * An empty text counts as none, and the footer's padding goes with it.
   */
  footerText?: string;
}

/** The height of each bar in whole pixels. A missing or negative value gets 0. */
export function barHeights(values: readonly (number | undefined)[], tallest: number): number[] {
  // The default replaces undefined, and max lifts negative values to 0, so a loss cannot give a
  // negative height.
  const shares = values.map((value = 0) => Math.max(0, value));
  // For an empty list this is -Infinity, which does no harm: the map below then has nothing to
  // visit.
  const largest = Math.max(...shares);
  // The check avoids 0 / 0 when all shares are 0. Dividing first makes the largest share exactly
  // 1, so its bar has the full height. With a height of 80, the values 24, 6 and undefined give
  // 80, 20 and 0.
  return shares.map((share) => (largest ? Math.floor((share / largest) * tallest) : 0));
}

/** A bar chart of a few percentages. */
export const BarChart = widget<BarChartProps>(
  'BarChart',
  { required: ['chartData'], fetched: { chartData: 'object' } },
  ({ chartData, barHeight = 160, barWidth = 36, animationDuration = 500, footerText, ...look }) => {
    // These two defaults are set here because the variants are needed twice: for the text itself,
    // and for the line height that the layout and the dots go by. The other defaults stand where
    // they are used.
    const { percentageTextVariant: valueVariant = 'label1', nameTextVariant: nameVariant = 'label2' } = look;
    const { card } = useTheme();
    // Comes after the hook, so that the order of hooks stays the same when data arrives later.
    // Without entries not even the card is drawn.
    if (!chartData.length) return null;
    const values = chartData.map(({ percentChange }) => parseAmount(percentChange));
    const heights = barHeights(values, barHeight);
    // Made from the parsed number, not from the raw input. A value that is undefined after parsing
    // reads '--' and has no bar. A parsed -3 has no bar either but still reads ~-3%.
    const texts = values.map((value) => (value === undefined ? '--' : `~${value}%`));
    return (
      <Card color={look.backgroundColor ?? 'black01'}>
        <View
          accessible
          role="img"
          accessibilityLabel={chartData.map(({ name = '' }, i) => `${name} ${texts[i]}`.trim()).join(', ')}
        >
          <View style={[styles.bars, { minHeight: TOP + lineHeightOf(valueVariant) + GAP + barHeight }]}>
            <View style={[styles.lines, { height: barHeight }]}>
              {chartData.map((_, i) => (
                <View
                  // biome-ignore lint/suspicious/noArrayIndexKey: the lines are all alike
                  key={i}
                  style={{ height: 1, backgroundColor: card[look.backgroundLinesColor ?? 'black03'] }}
                />
              ))}
            </View>
            {chartData.map(({ color, textColor, hadGradient }, i) => {
              // Stays undefined without a colour name, which the style below checks before it
              // calls fade.
              const colour = color && card[color];
              return (
                // biome-ignore lint/suspicious/noArrayIndexKey: a bar that takes another's place grows anew
                <View key={i} style={styles.bar}>
                  <GrowingBar
                    height={heights[i] ?? 0}
                    width={barWidth}
                    colour={colour}
                    radius={6}
                    duration={animationDuration}
                    style={hadGradient && colour ? { boxShadow: `0 0 16px ${fade(colour, 60)}` } : undefined}
                  >
                    <Text
                      variant={valueVariant}
                      weight={look.percentageTextWeight ?? 700}
                      color={textColor ?? look.percentageTextColor ?? 'grey01_black04'}
                      textAlign="center"
                      mb="2b"
                    >
                      {texts[i]}
                    </Text>
                  </GrowingBar>
                </View>
              );
            })}
          </View>
          <View style={styles.names}>
            {chartData.map(({ name, color }, i) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: each name belongs to the bar above it
              <View key={i} style={styles.name}>
                <LegendDot colour={color && card[color]} size={6} variant={nameVariant} />
                <Text
                  variant={nameVariant}
                  weight={look.nameTextWeight ?? 700}
                  color={look.nameTextColor ?? 'grey02_black04'}
                  flexShrink={1}
                >
                  {name ?? ''}
                </Text>
              </View>
            ))}
          </View>
        </View>
        {!!footerText && (
          <View style={styles.footer}>
            <Text variant="label2" color="grey01_black04">
              {footerText}
            </Text>
          </View>
        )}
      </Card>
    );
  },
);

/** Pixels above the value on the tallest bar, and between a value and its bar. */
const TOP = 24;
/**
 * Part of the minimum height: 24 above, one line of the value's text, 8 between and the tallest
 * bar. Without that sum, the tallest bar's value could lack room.
 */
const GAP = 8;

/**
 * Reads TOP while the module loads, so TOP has to be declared above. The lines end at the bottom
 * of the row, where the bars stand, and reach up to the height of the tallest bar.
 */
const styles = StyleSheet.create({
  bars: { flexDirection: 'row', paddingTop: TOP, paddingHorizontal: 24 },
  lines: {
    position: 'absolute',
    left: 24,
    right: 24,
    bottom: 0,
    justifyContent: 'space-between',
    opacity: 0.3,
  },
  bar: { flex: 1, justifyContent: 'flex-end' },
  names: { flexDirection: 'row', paddingHorizontal: 24, paddingTop: 16, paddingBottom: 12 },
  name: { flex: 1, flexDirection: 'row', justifyContent: 'center', gap: 4, paddingHorizontal: 4 },
  footer: { paddingTop: 4, paddingHorizontal: 16, paddingBottom: 16 },
});
