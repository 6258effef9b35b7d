import { useEffect } from 'react';
import type { DataHook } from '@/core/layout';
import { useKeyboardTop } from '@/core/platform/keyboard';
import { setEntries } from '@/data/store/entries';

/** Tells an entry of the component state whether the keyboard is open. */
export const useKeyboard: DataHook<{ keyboardVisibleStateKey?: string }> = ({ dataFetchDetails }) => {
  const key = dataFetchDetails?.keyboardVisibleStateKey;
  const isOpen = Number.isFinite(useKeyboardTop());
  useEffect(() => {
    if (key) setEntries({ [key]: isOpen });
  }, [key, isOpen]);
  return undefined;
};
