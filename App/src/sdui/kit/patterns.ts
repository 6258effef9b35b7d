import type { RE2JS } from 're2js';
import { LateFile } from '@/core/lateFile';
import type { LayoutNode } from '@/core/layout';
import { remembered } from '@/core/remembered';
import { attempt } from '@/core/telemetry/attempt';
import { handleError } from '@/core/telemetry/errors';

/** What tests patterns. It is large, and most pages name no pattern. */
export const patternLibrary = new LateFile(() => import('re2js'));

/** Whether a layout names a pattern: in a rule of a field, for a keypad or for a data hook. */
export const namesPattern = (nodes: readonly LayoutNode[]) =>
  /"(?:regex|replaceRegex)":|"regex_main"/.test(JSON.stringify(nodes));

function compile(pattern: string): RE2JS | undefined {
  const { RE2JS } = patternLibrary.content!;
  try {
    return RE2JS.compile(RE2JS.translateRegExp(pattern));
  } catch (error) {
    handleError(error);
    return undefined;
  }
}

const compiledOnce = remembered(compile, 200);

function compiled(pattern: string): RE2JS | undefined {
  if (patternLibrary.content) return compiledOnce(pattern);
  // pages wait for it, but one that the device has kept may be there before it
  void attempt(() => patternLibrary.fetch());
  return undefined;
}

// Patterns come from layouts. Whatever the pattern, the time that these functions take grows only with its length and
// that of the text.

/**
 * Whether the pattern occurs in the text. Undefined for a pattern that cannot be tested: it is malformed, or uses a
 * lookahead or a back-reference, or the library is not here.
 */
export const matchesPattern = (pattern: string, text: string): boolean | undefined =>
  compiled(pattern)?.test(text);

/**
 * The text without the parts that match. Without the flag "g" only the first one is removed. When the pattern cannot be
 * used, the text stays as it is.
 */
export function withoutPattern(pattern: string, text: string, flags = 'g'): string {
  const modes = flags.replace(/[^ims]/g, '');
  const matcher = compiled(modes ? `(?${modes})${pattern}` : pattern)?.matcher(text);
  return (flags.includes('g') ? matcher?.replaceAll('') : matcher?.replaceFirst('')) ?? text;
}
