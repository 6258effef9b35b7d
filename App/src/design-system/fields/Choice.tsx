import type { ReactNode } from 'react';
import { type GestureResponderEvent, Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { TouchArea } from '@/design-system/frame/TouchArea';
import { usePress } from '@/design-system/frame/usePress';

interface ChoiceProps {
  role: 'checkbox' | 'radio' | 'switch';
  isSelected?: boolean;
  disabled?: boolean;
  onClick: ((event?: GestureResponderEvent) => unknown) | undefined;
  accessibilityLabel?: string;
  testId?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What is chosen or not: the pressable part of check boxes, radio buttons and switches. */
export function Choice({ role, isSelected = false, disabled, onClick, testId, ...props }: ChoiceProps) {
  const press = usePress(onClick, { disabled });
  // a browser presses only buttons with the space key by itself
  const keyboard = {
    onKeyDown: (event: { key?: string; preventDefault(): void }) => {
      if (event.key !== ' ') return;
      event.preventDefault();
      press();
    },
  };
  return (
    <Pressable
      {...keyboard}
      role={role}
      aria-checked={isSelected}
      accessibilityLabel={props.accessibilityLabel}
      testID={testId}
      disabled={disabled}
      onPress={press}
      style={props.style}
    >
      <TouchArea />
      {props.children}
    </Pressable>
  );
}
