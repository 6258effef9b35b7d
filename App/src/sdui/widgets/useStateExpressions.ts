import { entryAt, entryValue } from '@/core/entries';
import { namesIn } from '@/core/expressions/attributes';
import { evaluate } from '@/core/expressions/evaluate';
import { resolveExpression } from '@/core/expressions/tokens';
import { type Get, useTracked } from '@/core/react/tracked';
import type { AnyRecord } from '@/core/records';

function compute(expression: unknown, get: Get): unknown {
  if (typeof expression !== 'string') return expression;
  if (/_exp\b/.test(expression)) return resolveExpression(expression, get);
  const names = namesIn(expression);
  // most often a plain text
  if (!names.length) return expression;
  /** An input's entry counts as its value, unless the expression reads its fields. */
  const valueFor = (name: string) => {
    const entry = entryAt(get, name);
    const hasFields = expression.includes(`${name}.`) || expression.includes(`${name}[`);
    return hasFields ? (entry ?? {}) : entryValue(entry);
  };
  try {
    return evaluate(expression, valueFor, names);
  } catch {
    return undefined;
  }
}

/** Whether the value shows that an entry of the expression was missing. */
const lacksSomething = (value: unknown) =>
  value === undefined ||
  value === null ||
  (typeof value === 'number' && !Number.isFinite(value)) ||
  (typeof value === 'string' && /undefined|NaN/.test(value));

/**
 * The values of expressions over the component state, by the properties that they are meant for. One that cannot be
 * computed yet is left out, so that the property keeps the value that the layout gave it.
 */
export const useStateExpressions = (expressions: AnyRecord = {}): AnyRecord =>
  useTracked((get) =>
    Object.fromEntries(
      Object.entries(expressions)
        .map(([property, expression]) => [property, compute(expression, get)] as const)
        .filter(([, value]) => !lacksSomething(value)),
    ),
  );
