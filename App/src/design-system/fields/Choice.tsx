/*
 * Gives its children the press handling, role and checked state of a choice. A tap and the space
 * key both end in the `press` that `usePress` returns. The component keeps no selection:
 * `isSelected` only reaches accessibility, and the children draw the mark. Busy or held back dims
 * to 0.5, which takes precedence over the 0.7 of a press.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { TouchArea } from '@/design-system/frame/TouchArea';
import { usePress } from '@/design-system/frame/usePress';

interface ChoiceProps {
  role: 'checkbox' | 'radio' | 'switch';
  isSelected?: boolean;
  disabled?: boolean;
  /**
   * May be undefined but must be passed, so a caller cannot forget it unnoticed.
   */
  onClick: ((event?: GestureResponderEvent) => unknown) | undefined;
  accessibilityLabel?: string;
  testId?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The pressable part of check boxes, radio buttons and switches. */
export function Choice({ role, isSelected = false, disabled, onClick, testId, ...props }: ChoiceProps) {
  // `disabled` goes here as well as to the Pressable, because the space key calls `press` directly
  // and bypasses `onPress`.
  const { press, isBusy, isHeldBack } = usePress(onClick, {
    says: props.accessibilityLabel,
    disabled,
  });
  // in a browser, the space key by itself only presses buttons
  const keyboard = {
    onKeyDown: (event: GestureResponderEvent & { key?: string }) => {
      if (event.key !== ' ') return;
      // Otherwise the browser would also scroll the page on space.
      event.preventDefault();
      press(event);
    },
  };
  return (
    <Pressable
      {...keyboard}
      role={role}
      aria-checked={isSelected}
      accessibilityLabel={props.accessibilityLabel}
      testID={testId}
      aria-busy={isBusy}
      disabled={disabled}
      onPress={press}
      style={({ pressed }) => [
        props.style,
        isBusy || isHeldBack ? { opacity: 0.5 } : pressed && { opacity: 0.7 },
      ]}
    >
      <TouchArea />
      {props.children}
    </Pressable>
  );
}
