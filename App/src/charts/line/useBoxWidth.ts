import { useLayoutEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { useWidth } from '@/core/react/useWidth';

/** The width of the view that gets the other two properties, known before anybody sees what is drawn by it. */
export function useBoxWidth() {
  const ref = useRef<View>(null);
  // most charts stand between the side paddings of a page: then the first drawing is right
  const [width, setWidth] = useState(useWidth() - 32);
  useLayoutEffect(() => setWidth((guess) => ref.current?.offsetWidth || guess), []);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width);
  return { width, ref, onLayout };
}
