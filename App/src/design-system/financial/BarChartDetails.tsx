import { useState } from 'react';
import { View } from 'react-native';
import { own } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Image } from '@/design-system/basics/Image';
import { Pills } from '@/design-system/basics/Pills';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { Text } from '@/design-system/basics/Text';
import { useLive } from '@/design-system/frame/useLive';
import { widget } from '@/design-system/frame/widget';
import { TabBar } from '@/design-system/tabs/TabBar';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour } from '@/design-system/theme/vocabulary';
import { type Bar, Bars, type BarsLook } from './Bars';

export interface BarChartDetailsProps extends BarsLook {
  tabNames?: readonly { id: string; label?: string }[];
  /** The bars of each tab, by its id. */
  allData?: Readonly<Record<string, readonly Bar[]>>;
  /** Gets the id of the tab. */
  onClick?: (id: string) => unknown;
  /** Loads the bars again. The button for it only appears if there are none. */
  onRetryClick?: () => unknown;
  /** Store path: the bars are loading while there is a value at it. */
  loadingStateKey?: string;
  emptyImage?: string;
  imageWidth?: number;
  imageHeight?: number;
  backgroundColor?: CardColour;
}

/** A bar chart with the changes of a few assets. */
export const BarChartDetails = widget<BarChartDetailsProps>(
  'BarChartDetails',
  {},
  ({ tabNames = [], allData = {}, onClick, ...chart }) => {
    const { theme } = useTheme();
    const [chosen, choose] = useState<string>();
    // tabs may appear after the chart, and may be removed again
    const place = Math.max(
      0,
      tabNames.findIndex(({ id }) => id === chosen),
    );
    const bars = own(allData, tabNames[place]?.id ?? '') ?? [];
    const isLoading = Boolean(useLive(chart.loadingStateKey, false));
    return (
      <Card color={chart.backgroundColor ?? 'black16'} radius="zero" gap={16}>
        {tabNames.length > 0 && (
          <TabBar
            index={place}
            onSelect={(next) => {
              const id = tabNames[next]?.id ?? '';
              choose(id);
              void attempt(() => onClick?.(id));
            }}
            contentStyle={{ gap: 8 }}
            tabs={tabNames.map(({ id, label = '' }, i) => ({
              key: id,
              name: label,
              label: (
                <Pills
                  label={label}
                  size="sm"
                  variant={i === place ? 'primary' : 'quaternary'}
                  isBorder={theme !== 'light'}
                />
              ),
            }))}
          />
        )}
        {isLoading ? (
          <Shimmer style={{ height: 280, borderRadius: 12 }} />
        ) : bars.length > 0 ? (
          <Bars key={place} bars={bars} {...chart} />
        ) : (
          <Nothing {...chart} />
        )}
      </Card>
    );
  },
);

const Nothing = ({ emptyImage, imageWidth = 80, imageHeight = 98, onRetryClick }: BarChartDetailsProps) => (
  <View style={{ alignItems: 'center', gap: 16 }}>
    {!!emptyImage && <Image src={emptyImage} width={imageWidth} height={imageHeight} />}
    <View style={{ alignItems: 'center', gap: 8 }}>
      <Text variant="header4" weight={700} color="grey06" textAlign="center">
        Oops! No Data Available
      </Text>
      {onRetryClick && (
        <Text variant="label2" color="grey01_black04" textAlign="center">
          Sorry for that, but You can always retry
        </Text>
      )}
    </View>
    {onRetryClick && <Button title="Retry" variant="secondary" size="small" onClick={() => onRetryClick()} />}
  </View>
);
