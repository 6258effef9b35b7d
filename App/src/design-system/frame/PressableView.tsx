import { useState } from 'react';
import { type GestureResponderEvent, Platform, Pressable, type ViewProps } from 'react-native';
import { Pressable as GesturePressable } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { hapticFeedback } from '@/core/platform/haptics';
import { steadyName } from './steadyName';
import { TouchArea } from './TouchArea';
import { usePress } from './usePress';

export interface PressableViewProps extends ViewProps {
  onClick: (event: GestureResponderEvent) => unknown;
  isDisabled?: boolean;
  /** Makes the view smaller while it is pressed. If this is false, it fades instead. */
  applyScalingFeedback?: boolean;
  applyHapticFeedback?: boolean;
  onPressOut?: () => void;
  hitSlop?: number;
  /**
   * For content that can be moved by gestures, which then decide whether a touch was a press. The view always fades
   * while it is pressed.
   */
  isGesture?: boolean;
}

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);
/** The pressable for content that can be moved by gestures. A browser does not need a special one. */
const GestureTarget =
  Platform.OS === 'web' ? AnimatedPressable : (GesturePressable as unknown as typeof AnimatedPressable);
const settling = { transitionProperty: 'transform', transitionDuration: 100 } as const;
const PRESSED = 0.95;
const FADED = { opacity: 0.7 };

/**
 * A view that is pressed as a whole. It has the same place and size as a plain view with the same style. With a label
 * it is a button; without one it can contain buttons and links, which a button must not.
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
  const { press, isBusy, isHeldBack } = usePress(onClick, {
    says: props.accessibilityLabel,
    disabled: isDisabled,
  });
  const { role = props.accessibilityLabel === undefined ? undefined : 'button' } = props;
  const isScaling = applyScalingFeedback && !isGesture;
  const scale = isPressed && isScaling ? PRESSED : 1;
  const Target = isGesture ? GestureTarget : AnimatedPressable;
  return (
    <Target
      {...(role !== undefined && props.accessibilityLabel === undefined && steadyName)}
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
        (isBusy || isHeldBack) && FADED,
      ]}
    >
      {/* does not shrink with the view, or a finger near the edge would slip off */}
      <TouchArea slop={hitSlop} scale={1 / scale} />
      {children}
    </Target>
  );
}
