import { type ReactNode, useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Measured } from '@/design-system/frame/Measured';

interface CollapseProps {
  isOpen: boolean;
  /** Milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Opens to the height of its content, and follows when that changes. The content is only built when it is first opened.
 */
export function Collapse({ isOpen, duration, style, children }: CollapseProps) {
  const [wasOpen] = useState(isOpen);
  const [height, setHeight] = useState<number>();
  const [isGone, setGone] = useState(!isOpen);
  if (isOpen && isGone) setGone(false);
  useEffect(() => {
    if (isOpen) return undefined;
    // once closed, the content is hidden from keyboard and screen reader as well
    const timer = setTimeout(setGone, duration, true);
    return () => clearTimeout(timer);
  }, [isOpen, duration]);

  // content that is open from the start has its full height at once
  const full = height ?? (wasOpen ? undefined : 0);
  return (
    <Animated.View
      style={{
        height: isOpen ? full : 0,
        overflow: 'hidden',
        transitionProperty: 'height',
        transitionDuration: duration,
      }}
    >
      {(!isGone || height !== undefined) && (
        <Measured onHeight={(next) => next && setHeight(next)} style={[style, isGone && { display: 'none' }]}>
          {children}
        </Measured>
      )}
    </Animated.View>
  );
}
