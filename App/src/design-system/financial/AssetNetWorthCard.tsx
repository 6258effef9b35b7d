import { StyleSheet, View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { Card } from '@/design-system/basics/Card';
import { Image } from '@/design-system/basics/Image';
import { Text, type TextRecord } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import type { Margins } from '@/design-system/theme/spacing';
import { ChangeText, useChange } from './kit/ChangeText';
import { Difference } from './kit/Difference';
import { Price } from './kit/Price';

interface IndexFigures {
  price: string | number;
  change: string | number;
  percentage: number | string;
  priceStateKey?: string;
  changeStateKey?: string;
  percentageStateKey?: string;
}

export interface AssetNetWorthCardProps extends IndexFigures, Margins {
  name: string;
  currency?: string;
  width?: number;
  nameProps?: TextRecord;
  onClick?: (event?: unknown) => unknown;
}

/** A market index or an asset in a narrow tile, over a graph that rises or falls with it. */
export const AssetNetWorthCard = widget<AssetNetWorthCardProps>(
  'AssetNetWorthCard',
  {
    required: ['name', 'price', 'change', 'percentage'],
    fetched: { name: 'text', price: 'text', change: 'text', percentage: 'number' },
  },
  ({ name, currency = '', width = 200, nameProps, onClick, m, mx, my, mt, mr, mb, ml, ...figures }) => (
    <Card
      width={width}
      p="4b"
      gap={4}
      borderColor="grey"
      borderOpacity="26"
      isOverflowHidden
      role={onClick && 'button'}
      onClick={onClick}
      {...{ m, mx, my, mt, mr, mb, ml }}
    >
      <Graph {...figures} />
      <Text variant="label2" weight={700} color="secondary20" numberOfLines={1} {...nameProps}>
        {name}
      </Text>
      <Price value={figures.price} stateKey={figures.priceStateKey} currency={currency} weight={700} />
      <Difference value={figures.change} stateKey={figures.changeStateKey} />
      <View style={{ alignItems: 'flex-end' }}>
        <ChangeText value={figures.percentage} stateKey={figures.percentageStateKey} />
      </View>
    </Card>
  ),
);

function Graph({ percentage, percentageStateKey }: IndexFigures) {
  const direction = useChange(percentageStateKey, percentage)?.direction;
  if (!direction) return null;
  return (
    <View style={styles.graph}>
      <Image
        src={`${calculatedENV('ASSET_URL')}/assets/indices_graph_${direction > 0 ? 'up' : 'down'}.png`}
        width={270}
        height={100}
        resizeMode="contain"
        sameForLight={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  graph: { position: 'absolute', right: -1, bottom: -1, pointerEvents: 'none' },
});
