import type { TextInput } from 'react-native';

/** What the app puts between digits by itself. */
const GROUPING = /[, ]/g;
const bare = (text: string) => text.replace(GROUPING, '');

/** Where the caret of a typed text belongs in the text that the app has made of it: before the same characters. */
export function caretAfter(typed: string, caret: number, shown: string): number {
  const right = bare(typed.slice(caret));
  if (bare(shown).endsWith(right)) {
    let at = shown.length;
    for (let left = right.length; left > 0; at--) if (bare(shown[at - 1]!)) left--;
    return at;
  }
  // something was cut off at the end: after the same characters
  let at = 0;
  for (let left = bare(typed.slice(0, caret)).length; left > 0 && at < shown.length; at++)
    if (bare(shown[at]!)) left--;
  return at;
}

/** A browser puts the caret behind the last character whenever the text is set. */
export function keepCaret(view: TextInput | null) {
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

export function textBeforeCaret(view: TextInput | null): string | undefined {
  const field = view as unknown as HTMLInputElement | null;
  return field?.value.slice(0, field.selectionStart ?? undefined);
}

export function putCaret(view: TextInput | null, at: number) {
  const field = view as unknown as HTMLInputElement | null;
  queueMicrotask(() => field?.setSelectionRange(at, at));
}
