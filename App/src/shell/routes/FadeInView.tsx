import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import { useFocused } from '@/core/react/focus';

const fade = { transitionProperty: ['opacity', 'transform'], transitionDuration: 300 } as const;

/** Content of a screen that fades in and rises a little whenever the screen is shown. */
export function FadeInView({ children }: { children: ReactNode }) {
  const shown = useFocused();
  return (
    <Animated.View
      style={{ flex: 1, ...fade, opacity: shown ? 1 : 0, transform: [{ translateY: shown ? 0 : 10 }] }}
    >
      {children}
    </Animated.View>
  );
}
