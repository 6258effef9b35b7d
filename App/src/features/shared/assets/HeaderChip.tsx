import { View } from 'react-native';
import { AssetChip, type AssetChipProps } from '@/design-system/financial/AssetChip';

const HEADING = { role: 'heading', 'aria-level': 1 } as const;

/**
 * The asset in the header of a page. It is taller than the back arrow, so a negative margin keeps the arrow where it is
 * on all pages.
 */
export const HeaderChip = (props: AssetChipProps) => (
  <View {...HEADING} style={{ marginVertical: -10 }}>
    <AssetChip isBorder {...props} />
  </View>
);
