import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isKeyboardOpen } from '@/core/platform/keyboard';

/** Milliseconds for a phone's keyboard to close. */
const CLOSING = 100;

/**
 * Closes the keyboard before a sheet opens: the sheet would otherwise rise above it, and sink again. Returns whether the
 * sheet can be open now.
 */
export function useWithoutKeyboard(isWanted: boolean): boolean {
  const [known, setKnown] = useState({ isWanted: false, isClosing: false });
  let now = known;
  // only at this moment: later the user may type into a field of the sheet itself
  if (known.isWanted !== isWanted) {
    now = { isWanted, isClosing: isWanted && isKeyboardOpen() };
    setKnown(now);
  }
  const { isClosing } = now;
  useEffect(() => {
    if (!isClosing) return undefined;
    Keyboard.dismiss();
    const timer = setTimeout(setKnown, CLOSING, { isWanted: true, isClosing: false });
    return () => clearTimeout(timer);
  }, [isClosing]);
  return isWanted && !isClosing;
}
