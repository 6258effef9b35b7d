import { useRef } from 'react';
import {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Storage } from '@/core/storage/storage';

const FOUND = 'discoverDemoShowed';
const quick = { duration: 300 };

/** Remembers that the user has seen the page beside the feed, and needs no hint any more. */
export const rememberDiscovered = () => Storage.setItem(FOUND, 'showed');

/** Pulls the feed aside once, as a hint that there is a page beside it. */
export function useFeedNudge() {
  const offset = useSharedValue(0);
  const isDone = useRef(false);
  const style = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  const nudge = () => {
    if (isDone.current) return;
    isDone.current = true;
    if (Storage.getItem(FOUND) === 'showed') return;
    const pulls = [
      withTiming(-50, quick),
      withTiming(0),
      withDelay(300, withTiming(-50, quick)),
      withTiming(0),
    ];
    offset.set(withDelay(1000, withSequence(...pulls)));
  };
  return { style, nudge };
}
