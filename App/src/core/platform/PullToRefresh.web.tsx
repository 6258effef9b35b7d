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
  /** Where the finger began, and how far it has pulled. A slow browser may draw that only after the finger has left. */
  const finger = useRef<{ start: number; way: number }>(undefined);
  const [pulled, setPulled] = useState(0);

  const begin = ({ nativeEvent }: GestureResponderEvent) => {
    const start = nativeEvent.touches[0]?.pageY;
    const canPull = start !== undefined && !isRefreshing && isAtStart(nativeEvent.target);
    finger.current = canPull ? { start, way: 0 } : undefined;
  };
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    const { current } = finger;
    if (!current) return;
    const way = ((nativeEvent.touches[0]?.pageY ?? current.start) - current.start) / 2;
    current.way = Math.min(Math.max(way, 0), ENOUGH * 1.5);
    setPulled(current.way);
  };
  const end = () => {
    const { way = 0 } = finger.current ?? {};
    finger.current = undefined;
    setPulled(0);
    if (way >= ENOUGH) onRefresh();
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
