/*
 * Shows up to two prices in a centred row, each behind its label. The high and the low are handled
 * alike and independently, so one can appear without the other.
 */
import { View } from 'react-native';
import { parseAmount } from '@/core/money/parse';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { Currency } from '@/design-system/theme/vocabulary';
import { money } from './kit/figures';

export interface HighestLowestProps {
  highLabel?: string;
  highPrice?: number | string;
  lowLabel?: string;
  lowPrice?: number | string;
  currency?: Currency;
}

/** The highest and the lowest price of a period. */
export const HighestLowest = widget<HighestLowestProps>(
  'HighestLowest',
  {},
  ({ highLabel = 'High', highPrice, lowLabel = 'Low', lowPrice, currency }) => {
    // Pairs each label with its price, in the order of display. The label also serves as the React
    // key, so the two labels must differ.
    const figures = [
      [highLabel, highPrice],
      [lowLabel, lowPrice],
    ] as const;
    // A price is left out if parseAmount returns undefined. Comparing with undefined, not testing
    // for truth, keeps a price of 0 visible.
    return (
      <View style={{ flexDirection: 'row', justifyContent: 'center', gap: 16 }}>
        {figures.map(
          ([label, price]) =>
            parseAmount(price) !== undefined && (
              <Text key={label} variant="label2" color="grey01_black04">
                {label}{' '}
                <Text variant="label2" weight={700}>
                  {money(price, currency)}
                </Text>
              </Text>
            ),
        )}
      </View>
    );
  },
);
