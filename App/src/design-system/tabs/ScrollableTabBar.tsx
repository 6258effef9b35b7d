import { View } from 'react-native';
import { hapticFeedback } from '@/core/platform/haptics';
import { own } from '@/core/records';
import { Card } from '@/design-system/basics/Card';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour } from '@/design-system/theme/vocabulary';
import { TabBar } from './TabBar';

export interface ScrollableTabBarProps {
  tabNames?: readonly string[];
  currentIndex?: number;
  jumpToTab?: (tab: { name: string; index: number }) => unknown;
  /** Pills under a notch; otherwise texts with a line under them. */
  hasPillTabs?: boolean;
  headerBackgroundColor?: CardColour;
  notchColor?: CardColour;
}

/** The tabs of a screen. Up to two share the width; more of them scroll. */
export const ScrollableTabBar = widget<ScrollableTabBarProps>(
  'ScrollableTabBar',
  {},
  ({ tabNames = [], currentIndex = -1, jumpToTab, hasPillTabs = true, ...look }) => {
    const { card } = useTheme();
    const isFluid = tabNames.length <= 2;
    return (
      <Card color={look.headerBackgroundColor ?? 'transparent'} radius="xl">
        <Card
          color={look.headerBackgroundColor ?? 'black1'}
          radius="lg"
          hasBottomRadius={false}
          borderBottomColor={hasPillTabs ? 'black02' : undefined}
          borderBottomWidth={2}
        >
          {hasPillTabs && (
            <View
              style={{
                alignSelf: 'center',
                marginTop: 8,
                width: 68,
                height: 6,
                borderRadius: 10,
                backgroundColor: own(card, look.notchColor ?? 'black01') ?? card.black03,
              }}
            />
          )}
          <TabBar
            index={currentIndex}
            onSelect={(index) => {
              hapticFeedback('soft');
              jumpToTab?.({ name: tabNames[index]!, index });
            }}
            isFluid={isFluid}
            contentStyle={hasPillTabs && { padding: space(4), gap: 8 }}
            tabs={tabNames.map((name, i) => ({
              key: name,
              name,
              label: hasPillTabs ? (
                <Pills
                  label={name}
                  size="lg"
                  variant={i === currentIndex ? 'primary' : 'secondary'}
                  isActive
                  isFluid={isFluid}
                />
              ) : (
                <Underlined name={name} isSelected={i === currentIndex} />
              ),
            }))}
          />
        </Card>
      </Card>
    );
  },
);

function Underlined({ name, isSelected }: { name: string; isSelected: boolean }) {
  const { card } = useTheme();
  return (
    <View
      style={{
        alignItems: 'center',
        paddingVertical: 12,
        paddingHorizontal: 16,
        borderBottomWidth: 2,
        borderColor: isSelected ? card.blue01 : card.dark_grey_blue,
        backgroundColor: card.black01,
      }}
    >
      <Text variant="value4" weight={700} color={isSelected ? 'blue01' : 'grey01_black04'}>
        {name}
      </Text>
    </View>
  );
}
