import { type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSeen } from '@/core/react/focus';

export interface TickerProps {
  /** Each as high as the ticker. */
  entries: readonly ReactNode[];
  height: number;
  /** Milliseconds that each entry is shown, including its transition. */
  delay?: number;
  transitionDuration?: number;
}

/** Shows one entry after another; each pushes the last one up and away. */
export function Ticker({ entries, height, delay = 2000, transitionDuration = 300 }: TickerProps) {
  const [shown, setShown] = useState(0);
  const count = entries.length;
  const isRunning = useSeen() && count > 1;
  useEffect(() => {
    if (!isRunning) return undefined;
    const timer = setInterval(() => setShown((before) => before + 1), delay);
    return () => clearInterval(timer);
  }, [isRunning, delay]);
  return (
    <View style={{ height, overflow: 'hidden' }}>
      <Animated.View
        style={{
          transform: [{ translateY: count ? -(shown % count) * height : 0 }],
          transitionProperty: 'transform',
          transitionDuration,
          transitionTimingFunction: 'ease',
        }}
      >
        {entries}
      </Animated.View>
    </View>
  );
}
