import { useRef, useState } from 'react';
import { ActivityIndicator, type GestureResponderEvent, View } from 'react-native';
import type { PullToRefreshProps } from './PullToRefresh';

/** How far the page must be pulled; it follows the finger half as fast. */
const ENOUGH = 56;

export type { PullToRefreshProps };

/** Browsers have no such control: the page follows the finger down and shows a spinner above it. */
export function PullToRefresh({ isRefreshing, onRefresh, colour, style, children }: PullToRefreshProps) {
  const frame = useRef<View>(null);
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);

  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    const scroller = (frame.current as unknown as HTMLElement | null)?.lastElementChild;
    start.current = scroller?.scrollTop === 0 && !isRefreshing ? nativeEvent.touches[0]?.pageY : undefined;
  };
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    if (start.current === undefined) return;
    const way = ((nativeEvent.touches[0]?.pageY ?? start.current) - start.current) / 2;
    setPulled(Math.min(Math.max(way, 0), ENOUGH * 1.5));
  };
  const end = () => {
    start.current = undefined;
    setPulled(0);
    if (pulled >= ENOUGH) onRefresh();
  };

  const room = isRefreshing ? ENOUGH : pulled;
  return (
    <View
      ref={frame}
      style={[style, { overflow: 'hidden' }]}
      onTouchStart={begin}
      onTouchMove={move}
      onTouchEnd={end}
      onTouchCancel={end}
    >
      {room > 0 && (
        <View style={{ height: room, justifyContent: 'center' }}>
          <ActivityIndicator
            color={colour}
            animating={isRefreshing || pulled >= ENOUGH}
            hidesWhenStopped={false}
          />
        </View>
      )}
      {children}
    </View>
  );
}
