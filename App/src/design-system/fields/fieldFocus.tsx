import { type RefObject, useEffect } from 'react';
import { Platform, TextInput } from 'react-native';
import { useHardwareBack } from '@/core/react/focus';

interface Target {
  field: RefObject<TextInput | null>;
}

/** Takes the focus from the field when the user presses the hardware back key. The key still does its usual job. */
export function BackKey({ field }: Target) {
  useHardwareBack(() => {
    field.current?.blur();
    return false;
  });
  return null;
}

/**
 * Focuses the field again after a moment, because a phone may not open its keyboard for a screen that is still sliding
 * in.
 */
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
