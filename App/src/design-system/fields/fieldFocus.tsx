import { type RefObject, useEffect } from 'react';
import { Platform, TextInput } from 'react-native';
import { useHardwareBack } from '@/core/react/focus';

interface Target {
  field: RefObject<TextInput | null>;
}

/** The hardware back key takes the focus from the field, and goes on to do what else it does. */
export function BackKey({ field }: Target) {
  useHardwareBack(() => {
    field.current?.blur();
    return false;
  });
  return null;
}

/** A phone may refuse its keyboard to a screen that still slides in, so it is asked again. */
export function LateFocus({ field }: Target) {
  useEffect(() => {
    if (Platform.OS === 'web') return undefined;
    const timer = setTimeout(() => {
      if (!TextInput.State.currentlyFocusedInput()) field.current?.focus();
    }, 500);
    return () => clearTimeout(timer);
  }, [field]);
  return null;
}
