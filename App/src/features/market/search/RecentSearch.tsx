import { View } from 'react-native';
import { navigate } from '@/core/navigation/navigation';
import { readPath } from '@/core/records';
import { logRecord } from '@/core/telemetry/log';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { AssetNameCard } from './AssetNameCard';
import { routeTypeOf } from './classes';

export interface FoundAsset {
  asset_type: string;
  asset_name: string;
  asset_symbol: string;
  icon_url?: string;
}

export interface RecentSearchProps {
  title?: string;
  listData?: readonly FoundAsset[];
  logServiceEvent?: object;
}

/** The assets that the user has found before. */
export const RecentSearch = widget<RecentSearchProps>(
  'RecentSearch',
  {},
  ({ title = '', listData = [], logServiceEvent }) => {
    const known = listData.filter((asset) => asset.asset_symbol);
    if (!known.length) return null;
    const open = ({
      asset_type: assetType,
      asset_name: assetName,
      asset_symbol: assetSymbol,
    }: FoundAsset) => {
      navigate('ASSET', { symbol: assetSymbol, assetType: routeTypeOf(assetType) });
      logRecord(readPath(logServiceEvent, 'handleNavigation'), {
        assetName,
        assetSymbol,
        assetType,
        section: 'Search Recent',
      });
    };
    return (
      <View style={{ gap: 8 }}>
        <Text weight={700} color="grey01_black04">
          {title}
        </Text>
        {known.map((asset) => (
          <AssetNameCard
            key={`${asset.asset_type} ${asset.asset_symbol}`}
            type={asset.asset_type}
            name={asset.asset_name}
            symbol={asset.asset_symbol}
            logo={asset.icon_url}
            onClick={() => open(asset)}
          />
        ))}
      </View>
    );
  },
);
