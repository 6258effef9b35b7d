/*
 * Lays out days as round radio buttons in wrapping rows of seven. The owner keeps the marked day
 * and gets each pressed day through `onPress`.
 */
import { View } from 'react-native';
import { ordinal } from '@/core/dates';
import { useWidth } from '@/core/react/useWidth';
import { Text } from '@/design-system/basics/Text';
import { columnWidth } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import { Choice } from './Choice';

/**
 * The number is also the React key, so a day may appear only once in a list.
 */
export interface InstalmentDay {
  /** The day of the month. */
  data: number;
  /**
   * A day that leaves this out can be chosen; only an explicit false closes it.
   */
  isEnabled?: boolean;
}

interface DaysOfMonthProps {
  days: readonly InstalmentDay[];
  /**
   * A number that is not among `days` marks nothing.
   */
  marked: number;
  onPress: (day: number) => void;
}

const WEEK = 7;

/** The days of any month to choose from, in rows of seven like in a calendar. */
export function DaysOfMonth({ days, marked, onPress }: DaysOfMonthProps) {
  const { theme, tokens } = useTheme();
  // A tenth of the width leaves room between the circles: at 360 each is 36 across, and seven take
  // 252.
  const side = useWidth() / 10;
  // The same two greys swap places between the themes.
  const [open, closed] =
    theme === 'light' ? (['black04', 'grey01'] as const) : (['grey01', 'black04'] as const);
  return (
    <View role="radiogroup" style={{ flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 }}>
      {days.map(({ data: day, isEnabled = true }) => {
        // The mark decides the colour before `isEnabled` does, so a marked day that is closed
        // still looks marked but cannot be pressed.
        const isMarked = day === marked;
        return (
          <View key={day} style={{ width: columnWidth(WEEK), alignItems: 'center' }}>
            <Choice
              role="radio"
              isSelected={isMarked}
              disabled={!isEnabled}
              accessibilityLabel={ordinal(day)}
              onClick={() => onPress(day)}
              style={{
                width: side,
                height: side,
                borderRadius: side / 2,
                alignItems: 'center',
                justifyContent: 'center',
                backgroundColor: isMarked ? tokens['brand02.01'] : undefined,
              }}
            >
              <Text
                variant="title3"
                weight={isMarked ? 700 : 400}
                color={isMarked ? 'white_white' : isEnabled ? open : closed}
              >
                {day}
              </Text>
            </Choice>
          </View>
        );
      })}
    </View>
  );
}
