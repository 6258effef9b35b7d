import { entryAt } from '@/core/entries';
import type { Get } from '@/core/react/tracked';
import { type AnyRecord, isRecord, readKeys } from '@/core/records';
import { evaluate } from './evaluate';
import { resolveExpression } from './tokens';

/** The value of an expression over the entries with these names; an input's entry counts as its value. */
export const resolveCustomExpression = (text: string, names: readonly string[], get: Get): unknown =>
  evaluate(
    text,
    (name) => {
      const entry = entryAt(get, name);
      const value = typeof entry === 'object' ? readKeys(entry, ['value']) : entry;
      return value ?? undefined;
    },
    names,
  );

const hasTokens = (text: string) => text.includes('_exp');
const hasNames = (text: string) => text.includes('_main') || text.includes('state_');

/** The names of all entries that the expressions in a value use, at any depth. */
export const namesIn = (value: unknown): readonly string[] => [
  ...new Set(
    JSON.stringify(value ?? '')
      .match(/[a-z_$][\w$]*/gi)
      ?.filter(hasNames),
  ),
];

function resolve(value: unknown, names: readonly string[] | undefined, get: Get): unknown {
  if (Array.isArray(value)) return value.map((item) => resolve(item, names, get));
  if (isRecord(value)) return expressionAttributes(value, names, get);
  if (typeof value !== 'string') return value;
  if (hasTokens(value)) return resolveExpression(value, get);
  if (!names || !hasNames(value)) return value;
  try {
    return resolveCustomExpression(value, names, get);
  } catch {
    // most often no expression at all, but a text or the name of another entry
    return value;
  }
}

/** The attributes with the value of each expression in its place. */
export const expressionAttributes = (
  attributes: AnyRecord,
  names: readonly string[] | undefined,
  get: Get,
): AnyRecord =>
  Object.fromEntries(Object.entries(attributes).map(([name, value]) => [name, resolve(value, names, get)]));

interface Condition {
  expression?: unknown;
  successAttributes?: AnyRecord;
  failureAttributes?: AnyRecord;
}
/** Attributes that depend on conditions. */
export interface Conditions {
  conditions?: readonly Condition[];
  /**
   * Takes the `successAttributes` below when all conditions hold, else the `failureAttributes`. Wins over `verifyEach`.
   */
  verifyAll?: boolean;
  /**
   * Takes the failure attributes of the first condition that does not hold, or else the success attributes of the last
   * one.
   */
  verifyEach?: boolean;
  successAttributes?: AnyRecord;
  failureAttributes?: AnyRecord;
}

function holds({ expression }: Condition, names: readonly string[] | undefined, get: Get): boolean {
  if (typeof expression !== 'string') return false;
  if (hasTokens(expression)) return !!resolveExpression(expression, get);
  return !!names && hasNames(expression) && !!resolveCustomExpression(expression, names, get);
}

/** The attributes that the conditions choose. Throws when a condition cannot be computed. */
export function updateAttributesBasedOnConditions(
  { conditions, verifyAll, verifyEach, successAttributes, failureAttributes }: Conditions,
  names: readonly string[] | undefined,
  get: Get,
): AnyRecord {
  if (!Array.isArray(conditions) || !(verifyAll || verifyEach)) return {};
  const failed: Condition | undefined = conditions.find((condition) => !holds(condition, names, get));
  if (verifyAll) return { ...(failed ? failureAttributes : successAttributes) };
  return { ...(failed ? failed.failureAttributes : conditions.at(-1)?.successAttributes) };
}
