/*
 * Draws a price and its change in one row, with a glow or a picture that belongs to the change.
 * The glow and the text of the change get the same value and the same state key, so they are fed
 * from one source.
 */
import { View, type ViewStyle } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { widget } from '@/design-system/frame/widget';
import type { TextLook } from '@/design-system/theme/textStyle';
import { ChangeText } from './kit/ChangeText';
import { LiveGlow } from './kit/Glow';
import { Price } from './kit/Price';

export interface WatchListChipProps {
  price: string | number;
  priceStateKey?: string;
  percentageChange: number | string;
  percentageChangeStateKey?: string;
  currency?: string;
  /** Pictures take the place of the glow: "GradientIE" is greenGradientIE.png and redGradientIE.png. */
  gradientImageKeyName?: string;
  /**
   * Spread after the variant and the weight, so it can replace both.
   */
  priceTextStyle?: TextLook;
  percentageChangeTextStyle?: TextLook;
  /**
   * Comes after the base style in the list, so it wins where the two set the same thing.
   */
  viewStyle?: ViewStyle;
}

/** Price and change of something that the user watches. */
export const WatchListChip = widget<WatchListChipProps>(
  'WatchListChip',
  {
    required: ['price', 'percentageChange'],
    fetched: { price: 'text', percentageChange: 'number' },
  },
  ({ gradientImageKeyName: name, percentageChange, percentageChangeStateKey, ...chip }) => {
    // With "GradientIE" and green this gives the asset address followed by
    // /assets/greenGradientIE.png. The green file stands first in the pair and the red one second.
    // Without a name no pair is passed.
    const file = (colour: string) => `${calculatedENV('ASSET_URL')}/assets/${colour}${name}.png`;
    const change = { value: percentageChange, stateKey: percentageChangeStateKey };
    return (
      <View style={[line, chip.viewStyle]}>
        <LiveGlow {...change} pictures={name ? [file('green'), file('red')] : undefined} />
        <Price
          value={chip.price}
          stateKey={chip.priceStateKey}
          currency={chip.currency ?? ''}
          variant="label1"
          weight={700}
          {...chip.priceTextStyle}
        />
        <ChangeText {...change} variant="label1" {...chip.percentageChangeTextStyle} />
      </View>
    );
  },
);

/**
 * Clips what reaches past the edge of the chip. It may stand below the component because it is
 * read when a chip is drawn.
 */
const line = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
  gap: 8,
  overflow: 'hidden',
} as const;
