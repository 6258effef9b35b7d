import { View } from 'react-native';
import { entryPath } from '@/core/entries';
import { Text } from '@/design-system/basics/Text';
import { AssetChip } from '@/design-system/financial/AssetChip';
import { widget } from '@/design-system/frame/widget';

export interface DiscoverAssetCardProps {
  assetIcon?: string;
  /** The symbol of the coin. */
  displayText: string;
  /** The change of the day until there is a live one. */
  percentChange?: string | number;
  isBackground?: boolean;
}

/** A coin and its price change today, as an item of a bulleted list. */
export const DiscoverAssetCard = widget<DiscoverAssetCardProps>(
  'DiscoverAssetCard',
  { required: ['displayText'] },
  ({ assetIcon, displayText, percentChange = 0, isBackground }) => (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
      <Text>•</Text>
      <AssetChip
        assetIcon={assetIcon}
        displayText={displayText}
        isBackground={isBackground}
        percentChange={percentChange}
        percentageStateKey={entryPath(`allCoins.${displayText.toLowerCase()}.change_day`)}
      />
    </View>
  ),
);
