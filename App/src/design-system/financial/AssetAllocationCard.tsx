import { StyleSheet, View } from 'react-native';
import { roundAmount } from '@/core/money/decimal';
import { useWidth } from '@/core/react/useWidth';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { ProgressBar } from '@/design-system/basics/ProgressBar';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { Orientation, TextColour } from '@/design-system/theme/vocabulary';
import { ChangeText } from './kit/ChangeText';
import { isGiven } from './kit/figures';

interface Allocation {
  assetName?: string;
  /** Share of all holdings, in percent. */
  allocationPercent?: number | string;
  /** The amount with its currency. */
  amount?: string;
  percentChange?: number | string;
}

export interface AssetAllocationCardProps extends Allocation {
  allocationPercentColor?: TextColour;
  /** A text behind the share. */
  allocationLabel?: string;
  /** Where the amount stands: under the name, or beside it. */
  variant?: Orientation;
  /** Any value here shows the crypto symbol in front of the name. */
  icon?: unknown;
  showAllocation?: boolean;
  showAllocationBar?: boolean;
  onClick?: (allocation: Allocation) => unknown;
}

/** Pixels that a digit of an amount takes, and those of a card's share of the page that hold no text. */
const DIGIT = 9.7;
const EDGES = 46;

/** How much of the user's money lies in one class of assets. */
export const AssetAllocationCard = widget<AssetAllocationCardProps>(
  'AssetAllocationCard',
  {
    fetched: { assetName: 'text', allocationPercent: 'number', amount: 'text', percentChange: 'number' },
  },
  ({ assetName, allocationPercent, amount, percentChange, variant = 'vertical', onClick, ...card }) => {
    // two cards share the width of a phone; a long amount gets smaller type, because it must not wrap
    const isLong = (amount ?? '').length * DIGIT > useWidth() / 2 - EDGES;
    const arrow = <Icon name="right_triangle_arrow_grey" size="xs" />;
    // one below the other, so that the lines of neighbours meet whatever the length of their amounts
    const figures = (
      <View style={variant === 'vertical' ? undefined : styles.beside}>
        <View style={{ maxWidth: '100%' }}>
          <Text variant={isLong ? 'value4' : 'value3'} weight={700}>
            {amount ?? ''}
          </Text>
        </View>
        <ChangeText value={percentChange} />
      </View>
    );
    return (
      <Card
        color="black1"
        borderColor="black01"
        p="xsm"
        gap={8}
        role={onClick && 'button'}
        onClick={onClick && (() => onClick({ assetName, allocationPercent, amount, percentChange }))}
      >
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
          {!!card.icon && <Icon name="crypto_symbol_lime_white" size="xs" />}
          <View style={{ flex: 1 }}>
            <Text color="grey01_black04" numberOfLines={1}>
              {assetName ?? ''}
            </Text>
          </View>
          {variant !== 'vertical' && figures}
          {arrow}
        </View>
        {variant === 'vertical' && figures}
        {card.showAllocation !== false && (
          <View style={{ flexDirection: 'row', alignItems: 'baseline', gap: 4 }}>
            <Text color={card.allocationPercentColor}>
              {isGiven(allocationPercent)
                ? `${roundAmount(allocationPercent, 2) || allocationPercent}%`
                : '--'}
            </Text>
            <Text variant="label2" color="grey01_black04">
              {card.allocationLabel ?? ''}
            </Text>
          </View>
        )}
        {card.showAllocationBar !== false && (
          <ProgressBar
            progressPercentage={Number(allocationPercent) || 0}
            color="neutral"
            backgroundColor="black02"
            height={4}
            accessibilityLabel={assetName}
          />
        )}
      </Card>
    );
  },
);

const styles = StyleSheet.create({
  beside: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
