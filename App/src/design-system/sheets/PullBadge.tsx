import { ActivityIndicator, StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { calculatedENV } from '@/core/config/settings';
import { Icon } from '@/design-system/basics/Icon';
import { Picture } from '@/design-system/basics/Picture';
import { space } from '@/design-system/theme/spacing';

interface PullBadgeProps {
  /** Pixels by which the page has been pulled: the badge follows half as fast. */
  pull: SharedValue<number>;
  isRefreshing: SharedValue<boolean>;
}

/**
 * A badge that comes down from the upper edge while the user pulls a page to refresh it. Its arrow turns with the pull.
 */
export function PullBadge({ pull, isRefreshing }: PullBadgeProps) {
  const badge = useAnimatedStyle(() => ({ transform: [{ translateY: pull.get() / 2 }] }));
  const arrow = useAnimatedStyle(() => ({
    opacity: isRefreshing.get() ? 0 : 1,
    transform: [{ rotate: `${0.9 * pull.get()}deg` }],
  }));
  return (
    <Animated.View style={[styles.badge, badge]}>
      <Picture
        addresses={[`${calculatedENV('ASSET_URL')}/assets/loading.gif`]}
        placeholder={<ActivityIndicator size="small" color="#121319" />}
        label="loading"
        style={styles.picture}
      />
      <Animated.View style={[styles.arrow, arrow]}>
        <Icon name="refresh_black" size="xs" sameForLight />
      </Animated.View>
    </Animated.View>
  );
}

const round = { alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFFFFF' } as const;
const styles = StyleSheet.create({
  badge: {
    ...round,
    position: 'absolute',
    pointerEvents: 'none',
    bottom: '100%',
    left: '50%',
    marginLeft: -16,
    width: 32,
    height: 32,
    borderRadius: 16,
  },
  picture: { width: 20, height: 20 },
  arrow: {
    ...round,
    position: 'absolute',
    width: space(7),
    height: space(7),
    borderRadius: space(3.5),
    boxShadow: '1px 1px 1px #12131920',
  },
});
