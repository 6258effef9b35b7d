import { View } from 'react-native';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';
import { TabBar } from './TabBar';

export interface MarketTabHeaderProps {
  navigationState: { index: number; routes: readonly { key: string; attributes?: { title?: string } }[] };
  handleChangeIndex: (index: number, source: 'headerTab') => unknown;
}

/** Tabs as plain texts, with a dot under the open one. */
export const MarketTabHeader = widget<MarketTabHeaderProps>(
  'MarketTabHeader',
  { required: ['navigationState', 'handleChangeIndex'] },
  ({ navigationState: { index, routes }, handleChangeIndex }) => {
    const { card } = useTheme();
    return (
      <TabBar
        index={index}
        onSelect={(next) => next !== index && handleChangeIndex(next, 'headerTab')}
        style={{ paddingTop: 20 }}
        contentStyle={{ paddingHorizontal: 24, gap: 20 }}
        tabs={routes.map(({ key, attributes: { title = '' } = {} }, i) => ({
          key,
          name: title,
          label: (
            <View style={{ alignItems: 'center', gap: 8 }}>
              <Text variant="label1" color={i === index ? 'white' : 'grey01_black04'}>
                {title}
              </Text>
              <View
                style={{
                  width: 8,
                  height: 8,
                  borderRadius: 4,
                  backgroundColor: i === index ? card.green01 : 'transparent',
                }}
              />
            </View>
          ),
        }))}
      />
    );
  },
);
