/*
 * Draws one tab of the bottom bar from its entry and from whether it is focused. An entry with
 * `isIcon` shows its own picture from `iconSrc`, while any other shows a named icon in blue or
 * grey that springs on focus.
 */
import { type GestureResponderEvent, Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { hapticFeedback } from '@/core/platform/haptics';
import type { DashboardTabEntry } from '@/data/store/dashboard';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';

interface NavigatorButtonProps {
  tab: DashboardTabEntry;
  focused: boolean;
  onPress?: (event: GestureResponderEvent) => void;
}

/**
 * There is no last frame, so the icon ends at its normal size: scale 0.7 at first, 1.15 after 180
 * of the 300 ms, then 1.
 */
const grow = { from: { transform: [{ scale: 0.7 }] }, '60%': { transform: [{ scale: 1.15 }] } };
const ripple = { color: '#6B91FC80' };

/** The button of a bottom tab. Its icon springs up when the tab is chosen. */
export function NavigatorButton({ tab, focused, onPress }: NavigatorButtonProps) {
  const { displayName, isIcon, iconSrc, lottie = 'general' } = tab;
  // The colour is also the key of the animated view, so a change of focus mounts a new view and
  // the animation runs from its start.
  const colour = focused ? 'blue' : 'grey';
  // The icon's name is made of two parts: `newHome` gives `home_blue` when focused, and an entry
  // without `lottie` gives `general_grey` when not.
  const icon = lottie === 'newHome' ? 'home' : lottie;
  return (
    <Pressable
      role="tab"
      aria-selected={focused}
      accessibilityLabel={displayName}
      android_ripple={ripple}
      onPress={(event) => {
        onPress?.(event);
        hapticFeedback('soft');
      }}
      style={styles.button}
    >
      {isIcon ? (
        <View style={styles.picture}>
          <Icon src={iconSrc} label={displayName} size="xs" />
        </View>
      ) : (
        <Animated.View
          key={colour}
          style={
            focused && { animationName: grow, animationDuration: 300, animationTimingFunction: 'ease-out' }
          }
        >
          <Icon name={`${icon}_${colour}`} label={displayName} sameForLight />
        </Animated.View>
      )}
      <Text variant="tag" weight={800} color={focused ? 'blue01' : 'grey01_black04'}>
        {displayName}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4 },
  // smaller than the icons beside it
  picture: { height: 24, justifyContent: 'center' },
});
