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

/** Opens as far as its content needs, and follows that. Its content is built when it is first opened. */
export function Collapse({ isOpen, duration, style, children }: CollapseProps) {
  const [wasOpen] = useState(isOpen);
  const [height, setHeight] = useState<number>();
  const [isGone, setGone] = useState(!isOpen);
  if (isOpen && isGone) setGone(false);
  useEffect(() => {
    if (isOpen) return undefined;
    // closed, nothing in it can be reached by keyboard or screen reader
    const timer = setTimeout(setGone, duration, true);
    return () => clearTimeout(timer);
  }, [isOpen, duration]);

  // one that starts open takes its place at once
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
