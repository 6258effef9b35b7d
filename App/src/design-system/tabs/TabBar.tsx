import { type ReactNode, useEffect, useRef } from 'react';
import {
  Platform,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { mouseDrag } from '@/core/platform/mouseDrag';
import { TouchArea } from '@/design-system/frame/TouchArea';

export interface TabBarProps {
  /** The tabs: `label` is drawn, `name` is read out. */
  tabs: readonly { key: string; name: string; label: ReactNode; disabled?: boolean }[];
  index: number;
  onSelect: (index: number) => void;
  /** The tabs share the width. Otherwise each is as wide as its label, and the row scrolls. */
  isFluid?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  /** On each tab. */
  testId?: string;
}

const steps: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

/** A row of tabs. The selected one is always in view. */
export function TabBar({ tabs, index, onSelect, isFluid = false, ...props }: TabBarProps) {
  const row = useRef<ScrollView>(null);
  const frame = useRef<View>(null);
  const buttons = useRef<(View | null)[]>([]);
  useEffect(() => {
    const tab = buttons.current[index];
    if (!tab || !frame.current) return;
    const x = tab.offsetLeft + (tab.offsetWidth - frame.current.offsetWidth) / 2;
    row.current?.scrollTo({ x: Math.max(0, x), animated: true });
  }, [index]);

  const keyboard = {
    onKeyDown({ key = '' }: { key?: string }) {
      const step = steps[key] ?? 0;
      let next = index;
      do next = (next + step + tabs.length) % tabs.length;
      while (tabs[next]?.disabled && next !== index);
      if (next === index) return;
      onSelect(next);
      buttons.current[next]?.focus();
    },
  };
  return (
    <View ref={frame} style={props.style}>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        {...mouseDrag}
        style={styles.reach}
        contentContainerStyle={[styles.room, isFluid && styles.full]}
      >
        <View {...keyboard} role="tablist" style={[styles.row, isFluid && styles.full, props.contentStyle]}>
          {tabs.map(({ key, name, label, disabled }, i) => (
            <Pressable
              key={key}
              ref={(button) => {
                buttons.current[i] = button;
              }}
              role="tab"
              aria-selected={i === index}
              aria-disabled={disabled}
              // in a browser, only this property marks a tab as disabled while it still takes presses
              {...{ accessibilityDisabled: disabled }}
              accessibilityLabel={name}
              tabIndex={i === Math.max(index, 0) ? 0 : -1}
              testID={props.testId}
              onPress={() => onSelect(i)}
              style={[isFluid && styles.share, props.tabStyle]}
            >
              <TouchArea />
              {label}
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

/** Padding that keeps a scrolling row from cutting off the touch areas around low tabs. */
const REACH = 8;

const styles = StyleSheet.create({
  reach: { marginVertical: -REACH },
  room: { paddingVertical: REACH },
  row: { flexDirection: 'row' },
  full: { width: '100%' },
  // with large text in a browser, a tab may need more than its share: then the row scrolls
  share: { flex: 1, ...(Platform.OS === 'web' && { minWidth: 'auto' }) },
});
