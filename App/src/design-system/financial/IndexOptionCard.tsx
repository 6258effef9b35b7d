/*
 * Draws a compact card for one index: its name, price, change and percentage stacked over a
 * picture that is chosen by direction. The direction comes from useChange, which gets the same
 * state key and value as the percentage line at the bottom, so background and figure rest on one
 * source. The price and the change have state keys of their own and play no part in that choice.
 * Each text takes its override properties last, so a caller can replace the look that is set here.
 */
import { StyleSheet } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { Picture, variants } from '@/design-system/basics/Picture';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { styleValue } from '@/design-system/theme/layoutStyle';
import type { Margins } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import { ChangeText, type ChangeTextProps, useChange } from './kit/ChangeText';
import { Difference, type DifferenceProps } from './kit/Difference';
import { Price, type PriceProps } from './kit/Price';

export interface IndexOptionCardProps extends Margins {
  name: string;
  price: string | number;
  priceStateKey?: string;
  change: string | number;
  changeStateKey?: string;
  percentage: string | number;
  percentageStateKey?: string;
  /**
   * Passed through styleValue. A missing result falls back to 130.
   */
  width?: number | string;
  /** Name of the picture behind the figures, which exists in one variant for a rise and one for a fall. */
  gridImageName?: string;
  nameProps?: TextRecord;
  priceProps?: PriceProps;
  changeProps?: DifferenceProps;
  percentageProps?: ChangeTextProps;
  wrapperProps?: CardProps;
  /**
   * Its presence also gives the card the button role, so a card without a handler is not announced
   * as one.
   */
  onClick?: (event?: unknown) => unknown;
}

/** An index whose options are traded. The background shows whether it is rising or falling. */
export const IndexOptionCard = widget<IndexOptionCardProps>(
  'IndexOptionCard',
  { required: ['name', 'price', 'change', 'percentage'] },
  ({ name, percentage, percentageStateKey, onClick, ...card }) => {
    // The margins are placed before `wrapperProps`, so a margin given there wins over these.
    const { m, mx, my, mt, mr, mb, ml } = card;
    const { theme } = useTheme();
    const direction = useChange(percentageStateKey, percentage)?.direction;
    // Without `gridImageName`, a direction of 1 gives index_option_bg_grid_positive. Anything else
    // gives the negative name, even 0 or undefined, but the `!!direction` test below then leaves
    // the picture out.
    const ground = `${card.gridImageName ?? 'index_option_bg_grid'}_${direction === 1 ? 'positive' : 'negative'}`;
    return (
      <Card
        color="black01"
        width={styleValue(card.width) ?? 130}
        p="xsm"
        gap={4}
        isOverflowHidden
        role={onClick && 'button'}
        onClick={onClick}
        {...{ m, mx, my, mt, mr, mb, ml }}
        {...card.wrapperProps}
      >
        {!!direction && (
          <Picture
            addresses={variants(`${calculatedENV('ASSET_URL')}/assets/${ground}.png`, theme === 'light')}
            resizeMode="stretch"
            style={StyleSheet.absoluteFill}
          />
        )}
        <Text variant="label2" weight={700} numberOfLines={1} {...card.nameProps}>
          {name}
        </Text>
        <Price
          value={card.price}
          stateKey={card.priceStateKey}
          currency=""
          weight={700}
          {...card.priceProps}
        />
        <Difference value={card.change} stateKey={card.changeStateKey} {...card.changeProps} />
        <ChangeText
          value={percentage}
          stateKey={percentageStateKey}
          variant="label2"
          {...card.percentageProps}
        />
      </Card>
    );
  },
);
