import { type RefAttributes, useEffect, useRef, useState } from 'react';
import {
  Keyboard,
  type LayoutChangeEvent,
  Platform,
  type ScrollView,
  type ScrollViewProps,
  TextInput,
  type View,
} from 'react-native';

const isIos = Platform.OS === 'ios';

/** The distance from the top of the window to the keyboard; infinite while there is none. */
export function useKeyboardTop(): number {
  const [top, setTop] = useState(() => Keyboard.metrics()?.screenY ?? Number.POSITIVE_INFINITY);
  useEffect(() => {
    // only iOS tells before the keyboard moves
    const shown = Keyboard.addListener(isIos ? 'keyboardWillShow' : 'keyboardDidShow', (event) =>
      setTop(event.endCoordinates.screenY),
    );
    const hidden = Keyboard.addListener(isIos ? 'keyboardWillHide' : 'keyboardDidHide', () =>
      setTop(Number.POSITIVE_INFINITY),
    );
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return top;
}

export const isKeyboardOpen = () => Keyboard.isVisible();

/** For a scroll view that the keyboard makes smaller: the field that the user types in stays in view. */
export function useFieldInView(): ScrollViewProps & RefAttributes<ScrollView> {
  const ref = useRef<ScrollView>(null);
  const innerViewRef = useRef<View>(null!);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    // Android does this by itself; a covered screen has no views to measure
    if (!isIos || !innerViewRef.current) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(innerViewRef.current, (_x, y, _width, height) =>
      ref.current?.scrollTo({ y: Math.max(0, y + height + 16 - nativeEvent.layout.height) }),
    );
  };
  return { ref, innerViewRef, onLayout };
}
