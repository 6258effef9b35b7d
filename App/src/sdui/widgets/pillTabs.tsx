import { useContext, useLayoutEffect, useState } from 'react';
import { type DimensionValue, View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { useFocused } from '@/core/react/focus';
import { own } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { Pills } from '@/design-system/basics/Pills';
import { widget } from '@/design-system/frame/widget';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { ScrolledContext } from '@/design-system/screens/scrolled';
import { TabBar } from '@/design-system/tabs/TabBar';
import { space } from '@/design-system/theme/spacing';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';

/** The type of the open tab: the default one again each time that the user comes to the screen. */
function useOpenType(defaultTabType?: string) {
  const [first] = useState(defaultTabType);
  const isFocused = useFocused();
  useLayoutEffect(() => {
    if (isFocused) setEntries({ selectedDynamicTabType: first });
  }, [isFocused, first]);
  const chosen = useStore((_, entry) => entry('selectedDynamicTabType'));
  return chosen === undefined ? defaultTabType : chosen;
}

export interface DynamicTabHeaderProps {
  tabs?: readonly { type: string; label?: string }[];
  defaultTabType?: string;
}

/** Pills that choose what a `dynamicTabBody` elsewhere on the page shows. */
export const DynamicTabHeader = widget<DynamicTabHeaderProps>(
  'DynamicTabHeader',
  {},
  ({ tabs = [], defaultTabType }) => {
    const open = useOpenType(defaultTabType);
    if (tabs.length < 2) return null;
    return (
      <TabBar
        tabs={tabs.map(({ type, label = '' }) => ({
          key: type,
          name: label,
          label: <Pills label={label} variant="secondary" size="xl" isActive={type === open} />,
        }))}
        index={tabs.findIndex(({ type }) => type === open)}
        onSelect={(index) => setEntries({ selectedDynamicTabType: tabs[index]?.type })}
        contentStyle={{ gap: space(2) }}
      />
    );
  },
);

export interface DynamicTabBodyProps {
  /** The nodes of each tab, by its type. */
  bodyItems?: Readonly<Record<string, readonly LayoutNode[]>>;
  defaultTabType?: string;
  /** The height of the body on a page that does not scroll. */
  bodyHeight?: DimensionValue;
}

/** Shows the nodes of the tab that is chosen in a `dynamicTabHeader`. */
export const DynamicTabBody = widget<DynamicTabBodyProps>(
  'DynamicTabBody',
  {},
  ({ bodyItems = {}, defaultTabType, bodyHeight = '94%' }) => {
    const isScrolled = useContext(ScrolledContext);
    const open = useOpenType(defaultTabType);
    const nodes = own(bodyItems, open);
    if (!nodes) return null;
    const content = <LayoutNodes key={String(open)} nodes={nodes} />;
    if (isScrolled) return content;
    return (
      <View style={{ height: bodyHeight }}>
        <ScreenBody>{content}</ScreenBody>
      </View>
    );
  },
);
