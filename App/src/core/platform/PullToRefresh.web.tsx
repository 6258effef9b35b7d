import { useRef, useState } from 'react';
import { ActivityIndicator, type GestureResponderEvent, View } from 'react-native';
import type { PullToRefreshProps } from './PullToRefresh';

/** How far the page must be pulled; it follows the finger half as fast. */
const ENOUGH = 56;

export type { PullToRefreshProps };

/** Whether everything that scrolls around the touched element stands at its start: a list may scroll with its page. */
function isAtStart(touched: unknown) {
  for (let part = touched as Element | null; part; part = part.parentElement)
    if (part.scrollTop > 0) return false;
  return true;
}

/** Browsers have no such control: the page follows the finger down and shows a spinner above it. */
export function PullToRefresh({
  isRefreshing,
  onRefresh,
  colour,
  progressViewOffset = 0,
  style,
  children,
}: PullToRefreshProps) {
  const start = useRef<number>(undefined);
  const [pulled, setPulled] = useState(0);

  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    start.current =
      !isRefreshing && isAtStart(nativeEvent.target) ? nativeEvent.touches[0]?.pageY : undefined;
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
      style={[style, { overflow: 'hidden' }]}
      onTouchStart={begin}
      onTouchMove={move}
      onTouchEnd={end}
      onTouchCancel={end}
    >
      {room > 0 && (
        <View style={{ height: room, justifyContent: 'center', top: progressViewOffset, zIndex: 1 }}>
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
