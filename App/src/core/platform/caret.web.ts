import type { RefObject } from 'react';
import type { TextInput } from 'react-native';
import { caretAfter } from './caretAfter';

/** A browser puts the caret behind the last character whenever the text is set. */
function keepCaret(view: TextInput | null) {
  const field = view as unknown as HTMLInputElement | null;
  // a field for email addresses does not tell where its caret is
  if (typeof field?.selectionStart !== 'number') return;
  const { value: typed, selectionStart: caret } = field;
  // React sets the text before the event ends
  queueMicrotask(() => {
    if (field.value === typed || document.activeElement !== field) return;
    const at = caretAfter(typed, caret, field.value);
    field.setSelectionRange(at, at);
  });
}

export const useKeptCaret = (field: RefObject<TextInput | null>) => () => keepCaret(field.current);

export function textBeforeCaret(view: TextInput | null): string | undefined {
  const field = view as unknown as HTMLInputElement | null;
  return field?.value.slice(0, field.selectionStart ?? undefined);
}

export function putCaret(view: TextInput | null, at: number) {
  const field = view as unknown as HTMLInputElement | null;
  queueMicrotask(() => field?.setSelectionRange(at, at));
}
