import { View } from 'react-native';
import { navigate } from '@/core/navigation/navigation';
import { logRecord } from '@/core/telemetry/log';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { routeTypeOf } from './classes';
import type { FoundAsset } from './RecentSearch';

export interface TrendingAssetsProps {
  title?: string;
  listData?: readonly FoundAsset[];
  logServiceEvent?: object;
}

/** The assets that other users search for most. */
export const TrendingAssets = widget<TrendingAssetsProps>(
  'TrendingAssets',
  {},
  ({ title = '', listData = [], logServiceEvent }) => {
    if (!listData.length) return null;
    const open = ({ asset_type, asset_name: assetName, asset_symbol: assetSymbol }: FoundAsset) => {
      const assetType = routeTypeOf(asset_type);
      logRecord(logServiceEvent, { assetName, assetSymbol, assetType, section: 'Search Trending' });
      navigate('ASSET', { symbol: assetSymbol, assetType, assetName });
    };
    return (
      <View style={{ marginTop: space(6), gap: 12 }}>
        <Text weight={700} color="grey01_black04">
          {title}
        </Text>
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {listData.map((asset) => (
            <Card
              key={`${asset.asset_type} ${asset.asset_symbol}`}
              role="button"
              color="black01"
              radius="xxl"
              px="sm"
              py="xs"
              applyHapticFeedback
              onClick={() => open(asset)}
            >
              <Text variant="label2" weight={700}>
                {asset.asset_name}
              </Text>
            </Card>
          ))}
        </View>
      </View>
    );
  },
);
