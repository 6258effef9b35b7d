/*
 * Wraps content in a pressable that can shrink slightly, give haptic feedback and take touches
 * beyond its edges. The outer Pressable handles touches and layout, while an inner animated view
 * carries the margins and the scale, so the touch target keeps its size while the content shrinks.
 */
import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type Role,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { hapticFeedback } from '@/core/platform/haptics';
import { type Margins, marginStyle } from './spacing';
import { TouchArea } from './TouchArea';
import { usePress } from './usePress';

export interface TouchableProps extends Margins {
  children?: ReactNode;
  onClick?: (event: GestureResponderEvent) => unknown;
  onPressOut?: () => void;
  isDisabled?: boolean;
  applyScalingFeedback?: boolean;
  applyHapticFeedback?: boolean;
  /** Widens the touch area by much more than `hitSlop` usually does: for lone icons. */
  isPadding?: boolean;
  hitSlop?: number;
  /**
   * Used only when no style is given; 0 counts as unset.
   */
  flex?: number;
  /**
   * Replaces the default width and flex entirely and is not merged with them.
   */
  style?: StyleProp<ViewStyle>;
  pointerEvents?: ViewStyle['pointerEvents'];
  accessibilityLabel?: string;
  /** What a screen reader calls it; "button" where there is a label. Content that holds controls needs none. */
  role?: Role;
}

const settling = { transitionProperty: 'transform', transitionDuration: 100 } as const;

/** Makes any content pressable; without `onClick` it is the content alone. */
export function Touchable({ children, onClick, applyScalingFeedback = true, ...props }: TouchableProps) {
  // Stands before the early return because hooks have to run in the same order on every render,
  // also when onClick comes or goes.
  const press = usePress(onClick, { disabled: props.isDisabled });
  // Margins and style are dropped too in this case, as no view is left to carry them.
  if (!onClick) return children;
  // A role that is passed in wins over the one derived from the label. With neither, the pressable
  // is no accessible element and its content stays reachable by itself.
  const { accessibilityLabel, role = accessibilityLabel ? 'button' : undefined } = props;
  // isPadding wins over hitSlop: with both set, the area grows by 28 on each side.
  const slop = props.isPadding ? 28 : props.hitSlop;
  return (
    <Pressable
      accessible={role !== undefined}
      role={role}
      accessibilityLabel={accessibilityLabel}
      disabled={props.isDisabled}
      hitSlop={slop}
      pointerEvents={props.pointerEvents}
      onPress={press}
      onPressIn={() => props.applyHapticFeedback && hapticFeedback('soft')}
      onPressOut={props.onPressOut}
      style={props.style ?? { width: 'auto', flex: props.flex || undefined }}
    >
      {({ pressed }) => (
        <>
          {slop ? <TouchArea slop={slop} /> : null}
          <Animated.View
            style={[
              marginStyle(props),
              applyScalingFeedback && { ...settling, transform: [{ scale: pressed ? 0.95 : 1 }] },
            ]}
          >
            {children}
          </Animated.View>
        </>
      )}
    </Pressable>
  );
}
