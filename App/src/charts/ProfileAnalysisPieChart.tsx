/*
 * Turns child nodes into a ring and a legend. The children are not rendered: their properties are
 * read into a list, and the position in that list links a slice, its colour and its legend entry.
 * PieChart draws sizes relative to their sum, while the legend prints the values as they came.
 */
import { StyleSheet, View } from 'react-native';
import { parseAmount } from '@/core/money/parse';
import { own } from '@/core/records';
import { Text } from '@/design-system/basics/Text';
import { childList, propsOf } from '@/design-system/frame/children';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';
import type { TextColour, TextVariant } from '@/design-system/theme/vocabulary';
import { LegendDot } from './LegendDot';
import { PieChart } from './PieChart';

export interface ProfileAnalysisPieChartProps {
  /**
   * On by default. The legend says what the ring shows, so the ring is hidden from screen readers
   * while the legend is there.
   */
  displayChartLegend?: boolean;
  /** Names of card colours, or colour values. */
  colorScale?: readonly string[];
  /**
   * Also sets the height on which the dots are centred.
   */
  legendTextVariant?: TextVariant;
  legendTextColor?: TextColour;
}

/** A ring chart with a legend. Each slice is a `profileAnalysisPieChartItem` child. */
export const ProfileAnalysisPieChart = widget<ProfileAnalysisPieChartProps>(
  'ProfileAnalysisPieChart',
  { required: ['children'], fetched: { children: 'object' } },
  ({ children, displayChartLegend = true, colorScale, legendTextVariant = 'tag', ...props }) => {
    const { card, tokens } = useTheme();
    // Keeps the order of the children, which is the order of the slices clockwise from the top.
    const slices = childList(children).map(propsOf);
    // A name among the card colours is looked up, and anything else, such as '#EFC4FF', is used as
    // it stands. A given scale replaces the default list entirely: with two colours, the third
    // slice is already neutral. With the default six, that happens from the seventh on.
    const colours = colorScale?.map((colour) => own(card, colour) ?? colour) ?? [
      tokens['brand01.01'],
      tokens['brand03.01'],
      tokens['brand02.01'],
      tokens['secondary.07'],
      tokens['secondary.10'],
      tokens['secondary.12'],
    ];
    // Shared by label and value, so that both look alike.
    const text = {
      variant: legendTextVariant,
      weight: 800,
      color: props.legendTextColor ?? 'white',
    } as const;
    // Values of 30 and 10 fill 75% and 25% of the ring, yet the legend reads 30% and 10%. If no
    // value is above 0, the ring is missing and the legend remains. The outer radius of 114 is
    // half of 228, so the ring just touches the edges of its box.
    return (
      <View style={styles.chart}>
        <View aria-hidden={displayChartLegend}>
          <PieChart
            values={slices.map(({ value }) => parseAmount(value) ?? 0)}
            // slices without a colour of their own get a neutral one: `PieChart` would repeat the first colours
            colours={slices.map((_, i) => colours[i] ?? card.black03)}
            width={228}
            height={228}
            radius={114}
            innerRadius={65}
          />
        </View>
        {displayChartLegend && (
          <View style={styles.legend}>
            {slices.map(({ label, value }, i) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: an entry is known by its place
              <View key={i} style={styles.entry}>
                <LegendDot colour={colours[i] ?? card.black03} size={8} variant={legendTextVariant} />
                <Text {...text} flexShrink={1}>{`${label ?? ''}`}</Text>
                <Text {...text}>{value === undefined ? '--' : `${value}%`}</Text>
              </View>
            ))}
          </View>
        )}
      </View>
    );
  },
);

/**
 * The chart centres its children, so the legend has to stretch itself to have width to spread its
 * entries over.
 */
const styles = StyleSheet.create({
  chart: { alignItems: 'center', justifyContent: 'center' },
  legend: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    columnGap: 12,
    rowGap: 16,
    marginTop: 28,
  },
  entry: { flexDirection: 'row', gap: 6 },
});
