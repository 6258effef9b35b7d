import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { watchNear } from '@/core/platform/nearScreen';

interface ListEndProps {
  /** The number of items. When it changes, `onReach` is called again once the user is near the end. */
  count: number;
  onReach: () => void;
}

/** Marks the end of a list, and calls `onReach` once when the user comes near it. */
export function ListEnd({ count, onReach }: ListEndProps) {
  const ref = useRef<View>(null);
  const reach = useEffectEvent(onReach);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each end is told once
  useEffect(() => {
    let isTold = false;
    return watchNear(ref.current!, (isNear) => {
      if (isNear && !isTold) reach();
      isTold ||= isNear;
    });
  }, [count]);
  return <View ref={ref} style={{ height: 1, minWidth: 1 }} />;
}
