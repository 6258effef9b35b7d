/*
 * Makes a whole view pressable without a wrapper around its children, so layout styles act on the
 * pressable itself. Pressing in and out flips one state, from which the scale follows; the press
 * itself goes through usePress.
 */
import { useState } from 'react';
import { type GestureResponderEvent, Pressable, type ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { hapticFeedback } from '@/core/platform/haptics';
import { TouchArea } from './TouchArea';
import { usePress } from './usePress';

interface PressableViewProps extends ViewProps {
  /**
   * Required, unlike in Touchable: this view is always a control.
   */
  onClick: (event: GestureResponderEvent) => unknown;
  applyScalingFeedback?: boolean;
  applyHapticFeedback?: boolean;
  /**
   * Also places a TouchArea before the children; 0 adds none.
   */
  hitSlop?: number;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);
/**
 * Only the transform is animated, over 100 ms.
 */
const settling = { transitionProperty: 'transform', transitionDuration: 100 } as const;

/** A view that is pressed as a whole. It stands in its parent exactly as the same view without a press does. */
export function PressableView({
  onClick,
  applyScalingFeedback = true,
  applyHapticFeedback = false,
  children,
  style,
  ...props
}: PressableViewProps) {
  const [pressed, setPressed] = useState(false);
  const press = usePress(onClick);
  // Only a named view becomes one button for a screen reader. Without a label its children stay
  // reachable one by one.
  const named = props.accessibilityLabel !== undefined;
  return (
    <AnimatedPressable
      {...props}
      accessible={named}
      role={named ? 'button' : undefined}
      onPress={press}
      onPressIn={() => {
        setPressed(true);
        if (applyHapticFeedback) hapticFeedback('soft');
      }}
      onPressOut={() => setPressed(false)}
      style={[style, applyScalingFeedback && { ...settling, transform: [{ scale: pressed ? 0.95 : 1 }] }]}
    >
      {props.hitSlop ? <TouchArea slop={props.hitSlop} /> : null}
      {children}
    </AnimatedPressable>
  );
}
