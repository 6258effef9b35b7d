import { View } from 'react-native';
import { AssetChip, type AssetChipProps } from '@/design-system/financial/AssetChip';

const HEADING = { role: 'heading', 'aria-level': 1 } as const;

/** What heads the page of an asset. It is higher than the arrow beside it, which stays where it is on every page. */
export const HeaderChip = (props: AssetChipProps) => (
  <View {...HEADING} style={{ marginVertical: -10 }}>
    <AssetChip isBorder {...props} />
  </View>
);
