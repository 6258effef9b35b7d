import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/design-system/basics/Icon';
import { Header } from '@/design-system/screens/Header';
import type { IconName } from '@/design-system/theme/vocabulary';
import { coinPicture } from '@/features/shared/assets/coinPicture';
import { HeaderChip } from '@/features/shared/assets/HeaderChip';

interface PadHeaderProps {
  /** Of a coin. */
  symbol?: string;
  /** Address of the logo, for what is no coin. */
  picture?: string;
  title?: string;
  icon?: IconName;
  onBack: () => unknown;
  /** Opposite the way back. */
  end?: ReactNode;
}

/** Heads a form for an order: the way back, and what is ordered. */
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
