import { Pills } from '@/design-system/basics/Pills';
import { widget } from '@/design-system/frame/widget';
import { TabBar } from '@/design-system/tabs/TabBar';
import { space } from '@/design-system/theme/spacing';
import type { PillSize, PillVariant } from '@/design-system/theme/vocabulary';

export interface CustomTabBarsProps {
  tabsItems: readonly { label: string; value: string }[];
  activeTabIndex: number;
  /** Called when the user presses a tab. The owner then changes `activeTabIndex`. */
  onClick: (index: number, value: string) => unknown;
  pillsVariant?: PillVariant;
  pillsSize?: PillSize;
  /** Pixels that stay free at both ends of the row, which itself reaches to the edges. */
  inset?: number;
}

/** Categories as a row of pills. */
export const CustomTabBars = widget<CustomTabBarsProps>(
  'CustomTabBars',
  { required: ['tabsItems', 'activeTabIndex', 'onClick'], kinds: { inset: 'number' } },
  ({ tabsItems, activeTabIndex, onClick, pillsVariant = 'secondary', pillsSize = 'lg', inset }) => (
    <TabBar
      tabs={tabsItems.map(({ label, value }, i) => ({
        key: value,
        name: label,
        label: (
          <Pills label={label} variant={pillsVariant} size={pillsSize} isActive={i === activeTabIndex} />
        ),
      }))}
      index={activeTabIndex}
      onSelect={(index) => onClick(index, tabsItems[index]!.value)}
      contentStyle={{ gap: space(2), paddingHorizontal: inset }}
    />
  ),
);
