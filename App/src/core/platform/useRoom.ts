import { useLayoutEffect, useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { useKeyboardTop } from './keyboard';

/** The height of a view, and how much of it the keyboard covers. Spread `measured` onto that view. */
export function useRoom() {
  const ref = useRef<View>(null);
  const keyboard = useKeyboardTop();
  const window = useWindowDimensions();
  const [height, setHeight] = useState(window.height);
  const [end, setEnd] = useState(window.height);
  const measure = () =>
    ref.current?.measureInWindow((_x, y, _width, height) => {
      setHeight(height);
      setEnd(y + height);
    });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page may have moved since its last layout
  useLayoutEffect(measure, [keyboard]);
  return {
    height,
    covered: Math.min(height, Math.max(0, end - keyboard)),
    measured: { ref, onLayout: measure },
  };
}
