import { useState } from 'react';
import { type GestureResponderEvent, Platform, Pressable, type ViewProps } from 'react-native';
import { Pressable as GesturePressable } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { hapticFeedback } from '@/core/platform/haptics';
import { TouchArea } from './TouchArea';
import { usePress } from './usePress';

export interface PressableViewProps extends ViewProps {
  onClick: (event: GestureResponderEvent) => unknown;
  isDisabled?: boolean;
  /** It gets smaller while it is pressed; without, it fades. */
  applyScalingFeedback?: boolean;
  applyHapticFeedback?: boolean;
  onPressOut?: () => void;
  hitSlop?: number;
  /** For content that gestures move: they decide whether a touch was a press. It fades. */
  isGesture?: boolean;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);
/** A browser has one kind of press for both. */
const GestureTarget =
  Platform.OS === 'web' ? AnimatedPressable : (GesturePressable as unknown as typeof AnimatedPressable);
const settling = { transitionProperty: 'transform', transitionDuration: 100 } as const;
const PRESSED = 0.95;
const FADED = { opacity: 0.7 };

/**
 * A view that is pressed as a whole. It stands in its parent exactly as the same view without a press does. With a
 * label it is a button; without one it may hold buttons and links, which a button must not.
 */
export function PressableView({
  onClick,
  isDisabled,
  isGesture = false,
  applyScalingFeedback = true,
  applyHapticFeedback = false,
  onPressOut,
  hitSlop,
  children,
  style,
  ...props
}: PressableViewProps) {
  const [isPressed, setPressed] = useState(false);
  const [isBusy, setBusy] = useState(false);
  const press = usePress(onClick, { disabled: isDisabled, onBusy: setBusy });
  const { role = props.accessibilityLabel === undefined ? undefined : 'button' } = props;
  const isScaling = applyScalingFeedback && !isGesture;
  const scale = isPressed && isScaling ? PRESSED : 1;
  const Target = isGesture ? GestureTarget : AnimatedPressable;
  return (
    <Target
      {...props}
      accessible={role !== undefined}
      role={role}
      aria-busy={isBusy}
      disabled={isDisabled}
      hitSlop={hitSlop}
      onPress={press}
      onPressIn={() => {
        setPressed(true);
        if (applyHapticFeedback) hapticFeedback('soft');
      }}
      onPressOut={() => {
        setPressed(false);
        onPressOut?.();
      }}
      style={[
        style,
        isScaling ? { ...settling, transform: [{ scale }] } : isPressed && FADED,
        isBusy && FADED,
      ]}
    >
      {/* keeps its size: a finger near the edge must not slip off */}
      <TouchArea slop={hitSlop} scale={1 / scale} />
      {children}
    </Target>
  );
}
