/*
 * Draws the top bar of an order form: a back icon, the coin's picture with an optional title, and
 * an empty view 24 wide after them.
 */
import { View } from 'react-native';
import { Icon } from '@/design-system/basics/Icon';
import { AssetChip } from '@/design-system/financial/AssetChip';
import { Header } from '@/design-system/screens/Header';
import type { IconName } from '@/design-system/theme/vocabulary';
import { coinPicture } from '@/features/shared/assets/coinPicture';

interface PadHeaderProps {
  symbol: string;
  title?: string;
  icon?: IconName;
  /**
   * Called without arguments, whatever the icon passes to its click handler.
   */
  onBack: () => unknown;
}

/** Heads a form for an order: the way back, and the coin. */
export const PadHeader = ({ symbol, title, icon = 'left_arrow_white', onBack }: PadHeaderProps) => (
  <Header gradientColor="black" pt="lg" pb="xs">
    <Icon name={icon} isPadding accessibilityLabel="Back" onClick={() => onBack()} />
    <AssetChip assetIcon={coinPicture(symbol)} displayText={title} isBorder isPercentageVisible={false} />
    <View style={{ width: 24 }} />
  </Header>
);
