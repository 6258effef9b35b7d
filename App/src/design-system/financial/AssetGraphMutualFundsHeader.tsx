/*
 * Draws the header of a fund's graph: logo, title and badges on top, and below them the value and
 * the returns, each with a caption. The figures are fixed properties, with no state keys for live
 * ones. The one thing worked out here is the sign of the returns. Badge texts also serve as React
 * keys, so no two of them may be equal.
 */
import { View } from 'react-native';
import { Badge } from '@/design-system/basics/Badge';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { TextColour } from '@/design-system/theme/vocabulary';
import { Captioned } from './kit/Captioned';
import { ChangeText } from './kit/ChangeText';

export interface AssetGraphMutualFundsHeaderProps {
  /** Address of the fund's picture. */
  logo?: string;
  /**
   * Also serves as the alternative text of the logo.
   */
  title: string;
  /**
   * Limit for the title, 2 if it is missing.
   */
  numberOfLines?: number;
  /** What kind of fund it is. */
  badges: readonly string[];
  /**
   * Caption above `price`.
   */
  value_label: string;
  /**
   * Printed unchanged, so it must already contain its currency.
   */
  price: string;
  price_change_label: string;
  /** In percent and without its sign: `priceColor` "marketDown" says that it is a loss. */
  percentChange: string | number;
  /**
   * Not used as a colour here; only "marketDown" has an effect, on the sign of the returns.
   */
  priceColor?: TextColour;
}

/** Stands above the graph of a fund: its value, and its returns over the time that the graph shows. */
export const AssetGraphMutualFundsHeader = widget<AssetGraphMutualFundsHeaderProps>(
  'AssetGraphMutualFundsHeader',
  {
    required: ['title', 'price', 'percentChange', 'badges', 'value_label', 'price_change_label'],
    fetched: {
      title: 'text',
      price: 'text',
      percentChange: 'text',
      badges: 'object',
      value_label: 'text',
      price_change_label: 'text',
    },
  },
  ({ title, badges, percentChange, ...fund }) => {
    // Made a text first, so that numbers and texts can be checked for a sign in the same way.
    const returns = String(percentChange);
    // `ChangeText` is not given the colour, so a loss has to reach it as a minus sign. With
    // "marketDown", 3.4 becomes "-3.4", while "-3.4" stays as it is and does not get a second
    // sign.
    const isBareLoss = fund.priceColor === 'marketDown' && !returns.startsWith('-');
    return (
      <View style={{ gap: 12 }}>
        <View style={{ flexDirection: 'row', alignItems: 'flex-start', gap: 8 }}>
          <View aria-hidden>
            <CoinIcon src={fund.logo} alt={title} size="lg" />
          </View>
          <View style={{ flex: 1, minWidth: 0, gap: 8 }}>
            <Text variant="title2" weight={700} numberOfLines={fund.numberOfLines ?? 2}>
              {title}
            </Text>
            <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
              {badges.map((badge) => (
                <Badge key={badge} variant="normal" size="md">
                  {badge}
                </Badge>
              ))}
            </View>
          </View>
        </View>
        <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 12 }}>
          <Captioned caption={fund.value_label}>
            <Text variant="header4" weight={700}>
              {fund.price}
            </Text>
          </Captioned>
          <Captioned caption={fund.price_change_label} align="flex-end">
            <ChangeText value={isBareLoss ? `-${returns}` : returns} variant="header4" />
          </Captioned>
        </View>
      </View>
    );
  },
);
