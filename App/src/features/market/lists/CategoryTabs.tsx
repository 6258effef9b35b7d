import { View } from 'react-native';
import { Text } from '@/design-system/basics/Text';
import { TabBar } from '@/design-system/tabs/TabBar';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { Category } from './category';

/** Height that pages leave free for the row of tabs while they load. */
export const TABS_HEIGHT = 40;

interface CategoryTabsProps {
  categories: readonly Category[];
  index: number;
  onSelect: (index: number) => void;
}

/** The names of the categories in a row that scrolls, with a line under the open one. */
export function CategoryTabs({ categories, index, onSelect }: CategoryTabsProps) {
  const { card } = useTheme();
  return (
    <TabBar
      index={index}
      onSelect={onSelect}
      contentStyle={{ paddingHorizontal: space(4), gap: 24 }}
      style={{ marginBottom: 12 }}
      tabs={categories.map(({ key, attributes: { title = '' } = {} }, i) => ({
        key,
        name: title,
        label: (
          <View
            style={{
              height: 44,
              justifyContent: 'center',
              borderBottomWidth: 2,
              borderColor: i === index ? card.blue01 : 'transparent',
            }}
          >
            <Text variant="label1" weight={700} color={i === index ? 'white' : 'grey01_black04'}>
              {title}
            </Text>
          </View>
        ),
      }))}
    />
  );
}
