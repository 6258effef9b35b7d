import { RE2JS } from 're2js';
import { remembered } from '@/core/remembered';
import { handleError } from '@/core/telemetry/errors';

function compile(pattern: string): RE2JS | undefined {
  try {
    return RE2JS.compile(RE2JS.translateRegExp(pattern));
  } catch (error) {
    handleError(error);
    return undefined;
  }
}

const compiledOnce = remembered(compile, 200);

// Patterns come from layouts. Whatever the pattern, the time that these functions take grows only with its length and
// that of the text.

/**
 * Whether the pattern occurs in the text. Undefined for a pattern that cannot be tested: it is malformed, or uses a
 * lookahead or a back-reference.
 */
export const matchesPattern = (pattern: string, text: string): boolean | undefined =>
  compiledOnce(pattern)?.test(text);

/**
 * The text without the parts that match. Without the flag "g" only the first one is removed. When the pattern cannot be
 * used, the text stays as it is.
 */
export function withoutPattern(pattern: string, text: string, flags = 'g'): string {
  const modes = flags.replace(/[^ims]/g, '');
  const matcher = compiledOnce(modes ? `(?${modes})${pattern}` : pattern)?.matcher(text);
  return (flags.includes('g') ? matcher?.replaceAll('') : matcher?.replaceFirst('')) ?? text;
}
