import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { useSeen } from '@/core/react/focus';
import { useWidth } from '@/core/react/useWidth';

export interface DriftProps {
  /** Milliseconds in which the content moves by its own width. */
  duration: number;
  /** How far the content has already moved at the start, as a share of its width. */
  phase?: number;
  children: ReactNode;
}

const away = css.keyframes({ to: { transform: [{ translateX: '-50%' }] } });
/** Keeps the touch areas around low elements from being cut off. */
const around = { paddingVertical: 6, marginVertical: -6 };
/** The largest number of copies, for very narrow content. */
const MOST = 20;

/**
 * Moves its content to the left for ever, in a row without an end: there are two equal halves, each at least as wide as
 * the app, and when the first one is out of sight it starts anew, which nobody sees. For users who want less motion it
 * stands still, and they scroll.
 */
export function Drift({ duration, phase = 0, children }: DriftProps) {
  const room = useWidth();
  const isSeen = useSeen();
  const [width, setWidth] = useState(0);
  const isStill = useReducedMotion();
  const copies = width ? Math.min(MOST, Math.ceil(room / width)) : 1;
  if (isStill)
    return (
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={around}>
        {children}
      </ScrollView>
    );
  return (
    <View style={[around, { flexDirection: 'row', overflow: 'hidden' }]}>
      <Animated.View
        style={{
          flexDirection: 'row',
          flexShrink: 0,
          animationName: away,
          animationDuration: duration * copies,
          animationDelay: -phase * duration,
          animationIterationCount: 'infinite',
          animationTimingFunction: 'linear',
          animationPlayState: isSeen ? 'running' : 'paused',
        }}
      >
        {Array.from({ length: 2 * copies }, (_, i) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
            key={i}
            aria-hidden={i > 0}
            onLayout={i ? undefined : ({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
            style={{ flexDirection: 'row', flexShrink: 0 }}
          >
            {children}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}
