import { useEffect, useRef, useSyncExternalStore } from 'react';
import { Dimensions, View, type ViewProps } from 'react-native';
import { useFocused } from '@/core/react/focus';

/** For each part that stays at the lower edge of a seen screen: how far its upper edge is from that of the window. */
const heights = new Map<object, number>();
const followers = new Set<() => void>();

function tell(foot: object, height?: number) {
  if (height === undefined) heights.delete(foot);
  else heights.set(foot, height);
  for (const follow of followers) follow();
}

/** A part that stays at the lower edge of its screen, such as a button. Messages over the page stand above it. */
export function Foot(props: ViewProps) {
  const ref = useRef<View>(null);
  const isFocused = useFocused();
  const measure = () =>
    ref.current?.measureInWindow((_x, y) => {
      if (ref.current) tell(ref, Dimensions.get('window').height - y);
    });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen that comes back has not been laid out again
  useEffect(() => {
    if (!isFocused) return undefined;
    measure();
    return () => tell(ref);
  }, [isFocused]);
  return <View {...props} ref={ref} onLayout={() => isFocused && measure()} />;
}

/** How much of the window's lower end such parts take. */
export const useFootHeight = (): number =>
  useSyncExternalStore(
    (follow) => {
      followers.add(follow);
      return () => followers.delete(follow);
    },
    () => Math.max(0, ...heights.values()),
  );
