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

/** Where the keyboard begins, counted from the upper edge of the window; without a keyboard never. */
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

/** For a scroll view that the keyboard makes smaller: the field that the user types in stays in view. */
export function useFieldInView(): ScrollViewProps & RefAttributes<ScrollView> {
  const ref = useRef<ScrollView>(null);
  const innerViewRef = useRef<View>(null!);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    // Android sees to it by itself; a covered screen has given its views back
    if (!isIos || !innerViewRef.current) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(innerViewRef.current, (_x, y, _width, height) =>
      ref.current?.scrollTo({ y: Math.max(0, y + height + 16 - nativeEvent.layout.height) }),
    );
  };
  return { ref, innerViewRef, onLayout };
}
