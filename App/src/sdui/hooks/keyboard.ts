import { useEffect } from 'react';
import type { DataHook } from '@/core/layout';
import { useKeyboardTop } from '@/core/platform/keyboard';
import { updateLocalState } from '@/sdui/kit/componentState';

/** Tells an entry of the component state whether the keyboard is open. */
export const useKeyboard: DataHook = ({ dataFetchDetails }) => {
  const key = dataFetchDetails?.keyboardVisibleStateKey as string | undefined;
  const isOpen = Number.isFinite(useKeyboardTop());
  useEffect(() => {
    if (key) updateLocalState(key, isOpen);
  }, [key, isOpen]);
  return undefined;
};
