import { useState } from 'react';
import { View } from 'react-native';
import { abbreviate } from '@/core/money/format';
import { Card } from '@/design-system/basics/Card';
import { Grid } from '@/design-system/basics/Grid';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';

type Value = string | number;

export interface AssetStatisticsProps {
  /** Prices as they are to be shown, and the volume of the day. */
  data?: { open?: Value; close?: Value; high?: Value; low?: Value; vol?: Value; ucl?: Value; lcl?: Value };
}

const figuresOf = ({ vol, ...data }: NonNullable<AssetStatisticsProps['data']>) => [
  ['Open', data.open],
  ['Close', data.close],
  ['1D High', data.high],
  ['1D Low', data.low],
  ['Volume', (vol && abbreviate(vol)) || vol],
  ['Upper Circuit', data.ucl],
  ['Lower Circuit', data.lcl],
];

/** Today's trading figures of an asset. Unknown ones are left out. */
export const AssetStatistics = widget<AssetStatisticsProps>('AssetStatistics', {}, ({ data }) => {
  const [shown, show] = useState(data);
  // keep the last figures when an answer brings none
  if (data && data !== shown) show(data);
  const figures = figuresOf(shown ?? {}).filter(([, value]) => value);
  if (!figures.length) return null;
  // an amount must not wrap, not even with large letters: three long ones do not fit side by side on a phone
  const isLong = figures.some(([, value]) => String(value).length > 8);
  const gap = isLong ? 8 : 40;
  return (
    <Card color="black01" isPadding>
      {/* takes back the half gap that the grid has around it */}
      <View style={{ marginHorizontal: -gap / 2, marginVertical: -12 }}>
        <Grid numColumns={isLong ? 2 : 3} verticalGap={24} horizontalGap={gap}>
          {figures.map(([label, value]) => (
            <View key={label} style={{ gap: 4 }}>
              <Text variant={isLong ? 'label1' : undefined} weight={700}>
                {value}
              </Text>
              <Text variant="tag" color="grey12">
                {label}
              </Text>
            </View>
          ))}
        </Grid>
      </View>
    </Card>
  );
});
