import { useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { useWidth } from '@/core/react/useWidth';

/** The width of the view that gets the other two properties, known before anybody sees what is drawn by it. */
export function useBoxWidth() {
  const ref = useRef<View>(null);
  // most charts stand between the side paddings of a page: then the first drawing is right
  const [width, setWidth] = useState(useWidth() - 32);
  // in a screen that is hidden nothing has a width
  const measured = (width = 0) => setWidth((before) => width || before);
  // biome-ignore lint/correctness/useExhaustiveDependencies: before the first look at it
  useLayoutEffect(() => measured(ref.current?.offsetWidth), []);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => measured(nativeEvent.layout.width);
  return { width, ref, onLayout };
}
