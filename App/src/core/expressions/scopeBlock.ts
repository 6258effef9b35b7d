import type { AnyRecord } from '@/core/records';
import { evaluate } from './evaluate';
import { textOf } from './values';

/** Values that a layout computes in steps. */
export interface ScopeBlock {
  /** The path of an entry for each name. */
  identifiers?: Readonly<Record<string, string>>;
  defaultValues?: AnyRecord;
  /** An expression for each name. It can use the names before it. */
  localVariables?: Readonly<Record<string, string>>;
  /** An expression for each key of the result. */
  expressions?: Readonly<Record<string, string>>;
}

/**
 * The results of the block. `values` holds the values of its identifiers; where one is missing, a local variable or
 * default of the same name counts. Throws when an expression cannot be computed.
 */
export function resolveScopeBlock(block: ScopeBlock, values: AnyRecord): AnyRecord {
  const { identifiers = {}, defaultValues, localVariables = {}, expressions = {} } = block;
  const locals: AnyRecord = { ...defaultValues };
  const valueFor = (name: string) => {
    const holder = Object.hasOwn(values, name) ? values : locals;
    return Object.hasOwn(holder, name) ? holder[name] : undefined;
  };
  const compute = (text: unknown, table: object) =>
    evaluate(textOf(text), valueFor, [...Object.keys(identifiers), ...Object.keys(table)]);

  for (const [name, text] of Object.entries(localVariables)) locals[name] = compute(text, localVariables);
  return Object.fromEntries(Object.entries(expressions).map(([key, text]) => [key, compute(text, locals)]));
}
