import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/design-system/basics/Icon';
import { Header } from '@/design-system/screens/Header';
import type { IconName } from '@/design-system/theme/vocabulary';
import { coinPicture } from '@/features/shared/assets/coinPicture';
import { HeaderChip } from '@/features/shared/assets/HeaderChip';

interface PadHeaderProps {
  /** Symbol of the coin. */
  symbol?: string;
  /** Address of the logo, for assets that are not coins. */
  picture?: string;
  title?: string;
  icon?: IconName;
  onBack: () => unknown;
  /** Shown at the other end of the header. */
  end?: ReactNode;
}

/** The header of a form for an order: the back button and the asset. */
export const PadHeader = ({
  symbol = '',
  picture = coinPicture(symbol),
  title,
  icon = 'left_arrow_white',
  onBack,
  end,
}: PadHeaderProps) => (
  <Header gradientColor="black" pt="sm" pb="sm">
    <Icon name={icon} isPadding accessibilityLabel="Back" onClick={() => onBack()} />
    <HeaderChip assetIcon={picture} displayText={title} isPercentageVisible={false} />
    {end ?? <View style={{ width: 24 }} />}
  </Header>
);
