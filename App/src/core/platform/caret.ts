import { type RefObject, useEffectEvent, useRef } from 'react';
import type { TextInput, TextInputChangeEvent } from 'react-native';
import { caretAfter } from './caretAfter';

/** A change as phones report it; the types leave out the caret. */
type Change = TextInputChangeEvent['nativeEvent'] & { selection?: { end: number } };

/**
 * Keeps the caret between the same characters when the app sets another text than the user has typed. Call what it
 * returns with each change. By itself, Android keeps only the caret's share of the way through the text, and an iPhone
 * its distance from the end.
 */
export function useKeptCaret(field: RefObject<TextInput | null>, shown: string) {
  const put = useEffectEvent((typed: string, caret: number) => {
    const at = caretAfter(typed, caret, shown);
    if (shown !== typed) field.current?.setSelection(at, at);
  });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  return ({ text, selection }: Change) => {
    // an older change would take what was typed since then for the app's own text
    clearTimeout(timer.current);
    // by then, the app has set its text
    if (selection) timer.current = setTimeout(() => put(text, selection.end));
  };
}

/** What stands before the caret of a field whose text has just been changed. A phone tells it in the event alone. */
export const textBeforeCaret = (_field: TextInput | null): string | undefined => undefined;

/** Puts the caret behind so many characters, once the app has set the text that it wants. */
export function putCaret(field: TextInput | null, at: number): void {
  setTimeout(() => field?.setSelection(at, at));
}
