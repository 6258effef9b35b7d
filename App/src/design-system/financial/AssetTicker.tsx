import { View } from 'react-native';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { ChangeText } from './kit/ChangeText';
import { isGiven } from './kit/figures';
import { Price } from './kit/Price';

export interface AssetTickerProps {
  label?: string;
  price?: string | number;
  priceStateKey?: string;
  percentChange?: string | number;
  percentChangeStateKey?: string;
  currency?: string;
}

/** Name, price and change of an asset, centred. */
export const AssetTicker = widget<AssetTickerProps>(
  'AssetTicker',
  { fetched: { label: 'text', price: 'text', percentChange: 'text' } },
  ({ label = '', price, percentChange = '--', ...ticker }) => (
    <View style={{ alignItems: 'center' }}>
      <Text variant="header4" weight={700} textAlign="center">
        {label}
      </Text>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 }}>
        {(isGiven(price) || !!ticker.priceStateKey) && (
          <Price
            value={price}
            stateKey={ticker.priceStateKey}
            currency={ticker.currency ?? ''}
            variant="title2"
            weight={700}
          />
        )}
        <ChangeText value={percentChange} stateKey={ticker.percentChangeStateKey} variant="title2" />
      </View>
    </View>
  ),
);
