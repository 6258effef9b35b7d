import { useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { useWidth } from '@/core/react/useWidth';

/** The width of a view, known before its content becomes visible. Spread `ref` and `onLayout` onto that view. */
export function useBoxWidth() {
  const ref = useRef<View>(null);
  // most charts are as wide as the page without its side paddings, so this first guess is usually right
  const [width, setWidth] = useState(useWidth() - 32);
  // a view in a hidden screen reports a width of 0: then the last width stays
  const measured = (width = 0) => setWidth((before) => width || before);
  // biome-ignore lint/correctness/useExhaustiveDependencies: measured once, before the view becomes visible
  useLayoutEffect(() => measured(ref.current?.offsetWidth), []);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => measured(nativeEvent.layout.width);
  return { width, ref, onLayout };
}
