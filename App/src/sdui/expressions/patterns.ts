import { RE2JS } from 're2js';
import { handleError } from '@/core/telemetry/errors';

const compiled = new Map<string, RE2JS | undefined>();

function compile(pattern: string): RE2JS | undefined {
  try {
    return RE2JS.compile(RE2JS.translateRegExp(pattern));
  } catch (error) {
    handleError(error);
    return undefined;
  }
}

/**
 * Whether the pattern occurs in the text, in time that grows only with their lengths, whatever a layout sends.
 * Nothing for a pattern that cannot be tested so: a malformed one, or one that looks ahead or refers back.
 */
export function matchesPattern(pattern: string, text: string): boolean | undefined {
  if (!compiled.has(pattern)) {
    if (compiled.size >= 200) compiled.clear();
    compiled.set(pattern, compile(pattern));
  }
  return compiled.get(pattern)?.test(text);
}
