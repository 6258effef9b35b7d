import type { TextInput } from 'react-native';

/**
 * Called with a field whose text has just been changed by the user, and may be changed again by the app. A phone then
 * keeps the caret as far from the end as it was.
 */
export function keepCaret(_field: TextInput | null): void {}

/** What stands before the caret of a field whose text has just been changed. A phone does not tell. */
export const textBeforeCaret = (_field: TextInput | null): string | undefined => undefined;

/** Puts the caret behind so many characters, once the app has set the text that it wants. */
export function putCaret(field: TextInput | null, at: number): void {
  setTimeout(() => field?.setSelection(at, at));
}
