import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { useOnReturn } from '@/core/react/focus';
import { useStore } from '@/data/store/useStore';
import { Pills } from '@/design-system/basics/Pills';
import { LongList } from '@/design-system/screens/LongList';
import { TabBar } from '@/design-system/tabs/TabBar';
import { TabPages } from '@/design-system/tabs/TabPages';
import { space } from '@/design-system/theme/spacing';
import { renderNode } from '@/sdui/core/renderNode';

export interface CoinTab {
  /** "Spot" or "Boosted". */
  key: string;
  label?: string;
  bodyItems?: readonly LayoutNode[];
}

/** The rows of a tab. Those for coins held at spot may be wrapped in a container. */
function rowsOf({ key, bodyItems = [] }: CoinTab): readonly LayoutNode[] {
  if (key === 'Boosted') return bodyItems;
  if (key !== 'Spot') return [];
  return bodyItems.length > 1 ? bodyItems : (bodyItems[0]?.subComponents ?? []);
}

const keyOf = ({ attributes, uid }: LayoutNode, i: number) => `${attributes?.coinSymbol ?? uid ?? ''}-${i}`;

/**
 * Coins held at spot, and those that are boosted. When the user comes back or has traded, the first tab is open again.
 */
export function CoinTabs({ tabs }: { tabs: readonly CoinTab[] }) {
  const [index, setIndex] = useState(0);
  useOnReturn(() => setIndex(0));
  const hasTraded = useStore((_, entry) => entry('has_traded_successfully') === true);
  useEffect(() => {
    if (hasTraded) setIndex(0);
  }, [hasTraded]);
  return (
    <View style={styles.area}>
      <TabBar
        tabs={tabs.map(({ key, label = key }, i) => ({
          key,
          name: label,
          label: <Pills label={label} variant={i === index ? 'primary' : 'secondary'} isFluid />,
        }))}
        index={index}
        onSelect={setIndex}
        isFluid
        contentStyle={styles.bar}
      />
      <TabPages index={index}>
        {tabs.map((tab) => (
          <LongList
            key={tab.key}
            items={rowsOf(tab)}
            keyOf={keyOf}
            kindOf={({ type }) => type}
            draw={(row, i) => renderNode(row, keyOf(row, i))}
            gap={12}
          />
        ))}
      </TabPages>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { borderTopLeftRadius: 32, borderTopRightRadius: 32, paddingBottom: space(9) },
  bar: { gap: 12, paddingVertical: space(4) },
});
