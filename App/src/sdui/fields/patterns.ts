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

// Both take time that grows only with the lengths of pattern and text, whatever a layout sends.

/**
 * Whether the pattern occurs in the text. Nothing for a pattern that cannot be tested so: a malformed one, or one
 * that looks ahead or refers back.
 */
export const matchesPattern = (pattern: string, text: string): boolean | undefined =>
  compiledOnce(pattern)?.test(text);

/**
 * The text without all that matches, or without a "g" among the flags, without the first match. As it is when the
 * pattern cannot be used.
 */
export function withoutPattern(pattern: string, text: string, flags = 'g'): string {
  const modes = flags.replace(/[^ims]/g, '');
  const matcher = compiledOnce(modes ? `(?${modes})${pattern}` : pattern)?.matcher(text);
  return (flags.includes('g') ? matcher?.replaceAll('') : matcher?.replaceFirst('')) ?? text;
}
