import { type ReactElement, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFocused } from '@/core/react/focus';
import { useTracked } from '@/core/react/tracked';
import { updateLocalState } from '@/sdui/core/componentState';

export interface TabBarProps {
  /** What stands for each tab; its name is read out. */
  tabs: readonly { key: string; name: string; label: ReactNode }[];
  index: number;
  onSelect: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  /** Lies behind the tabs. */
  children?: ReactNode;
}

/** A row of tabs that share its width. */
export const TabBar = ({ tabs, index, onSelect, ...look }: TabBarProps) => (
  <View style={look.style}>
    {look.children}
    <View role="tablist" style={[styles.row, look.contentStyle]}>
      {tabs.map(({ key, name, label }, i) => (
        <Pressable
          key={key}
          role="tab"
          aria-selected={i === index}
          accessibilityLabel={name}
          onPress={() => onSelect(i)}
          style={[styles.tab, look.tabStyle]}
        >
          {label}
        </Pressable>
      ))}
    </View>
  </View>
);

/** Shows one of its children. Each is built when it is first shown, and then stays as the user left it. */
export function TabPages({ index, children }: { index: number; children: readonly ReactElement[] }) {
  const [visited, setVisited] = useState<readonly number[]>([index]);
  if (!visited.includes(index)) setVisited([...visited, index]);
  return children.map((page, i) =>
    visited.includes(i) ? (
      <View key={page.key ?? i} style={i === index ? undefined : styles.hidden}>
        {page}
      </View>
    ) : null,
  );
}

/** Another screen may ask for a tab by its type, in the entry "activeTabType". A request counts once. */
export function useRequestedTab(tabs: readonly { type?: string }[], select: (index: number) => void) {
  const isFocused = useFocused();
  const wanted = useTracked((get) => get('localState.componentState.activeTabType'));
  const answer = useEffectEvent(() => {
    const index = tabs.findIndex(({ type }) => type === wanted);
    if (index >= 0) select(index);
    updateLocalState('activeTabType', '');
  });
  useEffect(() => {
    if (isFocused && wanted) answer();
  }, [isFocused, wanted]);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexGrow: 1 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  hidden: { display: 'none' },
});
