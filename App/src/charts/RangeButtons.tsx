/*
 * Draws the row of time ranges and, if the caller can switch, a button for line or candles. It
 * keeps no state: a press calls back with an index, and the choice shows once the parent passes a
 * new selected value. Results of the callbacks are dropped, so loading and failures are the
 * caller's concern.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { TimeRange } from '@/charts/model/ranges';
import { Label } from '@/design-system/basics/Label';
import { PressableView } from '@/design-system/frame/PressableView';
import { textStyles } from '@/design-system/theme/typography';
import { useTheme } from '@/design-system/theme/useTheme';

export interface RangeButtonsProps {
  /**
   * Each key has to be unique in the list. The graphLabel is both the visible text and the spoken
   * name.
   */
  ranges: readonly TimeRange[];
  /**
   * Index in ranges. A number outside the list leaves all buttons unchecked.
   */
  selected: number;
  /** Called for each press, also on the range that is selected already. */
  onSelect: (index: number) => unknown;
  /** Switches between line and candles; without it there is no such button. */
  onCandles?: () => unknown;
  /**
   * What the chart shows now. The button offers the opposite, in its icon as in its label.
   */
  isCandles?: boolean;
}

/** Buttons that choose the time range of a chart. */
export function RangeButtons({ ranges, selected, onSelect, onCandles, isCandles }: RangeButtonsProps) {
  const { text, screen } = useTheme();
  // The same background for the group of ranges and the candle button.
  const ground = { backgroundColor: screen.black02 };
  // Either part can be missing. While a chart loads, RangeChart may render this row with neither,
  // and its own fixed height then keeps the place.
  return (
    <View style={styles.row}>
      {ranges.length > 0 && (
        <View
          role="radiogroup"
          accessibilityLabel="Time"
          style={[styles.ranges, ground, ranges.length < 3 && styles.few]}
        >
          {ranges.map(({ key, graphLabel }, i) => (
            <PressableView
              key={key}
              role="radio"
              aria-checked={i === selected}
              accessibilityLabel={graphLabel}
              hitSlop={6}
              // not awaited: while one range loads, the user can already press another one
              onClick={() => void onSelect(i)}
              style={styles.range}
            >
              <Label
                size={textStyles.value4}
                weight={800}
                color={i === selected ? text.secondary20 : text.grey01_black04}
              >
                {graphLabel}
              </Label>
            </PressableView>
          ))}
        </View>
      )}
      {onCandles && (
        <PressableView
          accessibilityLabel={isCandles ? 'Show a line' : 'Show candles'}
          hitSlop={6}
          onClick={() => void onCandles()}
          style={[styles.candles, ground]}
        >
          <Svg width={20} height={20} viewBox="0 0 20 20" fill="none">
            <Path
              d={isCandles ? LINE : CANDLES}
              stroke={text.white}
              strokeWidth={1.5}
              strokeLinejoin="round"
            />
          </Svg>
        </PressableView>
      )}
    </View>
  );
}

/**
 * A rising zigzag, drawn while the chart shows candles.
 */
const LINE = 'M2 14l5-5 4 3 7-8';
/**
 * Two candles, each made of a wick above, a wick below and a closed body. For the left one the
 * body runs from 5 to 13 and the wicks reach 2 and 17.
 */
const CANDLES = 'M6 2v3M6 13v4M4 5h4v8H4zM14 3v4M14 15v3M12 7h4v8h-4z';

/**
 * The height of 32 matches BUTTONS in RangeChart, which computes from it how far the row must rise
 * above the footer, so the two have to change together. With a hitSlop of 6 on each side, the
 * candle button takes touches on 44 by 44 pixels. Fewer than three ranges are centred, as
 * space-between would push two of them to the edges.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  ranges: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: 32,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  few: { justifyContent: 'center' },
  range: { justifyContent: 'center', paddingHorizontal: 16 },
  candles: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
});
