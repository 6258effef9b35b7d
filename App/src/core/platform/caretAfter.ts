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
