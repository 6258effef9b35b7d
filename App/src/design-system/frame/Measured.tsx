import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

interface MeasuredProps extends ViewProps {
  onHeight: (height: number) => void;
}

/** A view that reports its height before it becomes visible, and whenever the height changes. */
export function Measured({ onHeight, ...view }: MeasuredProps) {
  const ref = useRef<View>(null);
  const first = useEffectEvent(() => onHeight(ref.current?.offsetHeight ?? 0));
  useLayoutEffect(() => void first(), []);
  return <View {...view} ref={ref} onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)} />;
}
