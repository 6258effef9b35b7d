import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { watchNear } from '@/core/platform/nearScreen';

interface ListEndProps {
  /** How many items there are: with each further one the end is another one. */
  count: number;
  onReach: () => void;
}

/** Stands at the end of a list, whoever scrolls that, and tells once that the user comes near. */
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
