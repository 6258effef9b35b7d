import type { AnyRecord } from '@/core/records';
import { evaluate } from './evaluate';
import { textOf } from './values';

/** Values that a layout computes in steps. */
export interface ScopeBlock {
  /** Name to the path of an entry. */
  identifiers?: Readonly<Record<string, string>>;
  defaultValues?: AnyRecord;
  /** Name to an expression. Each sees the ones before it. */
  localVariables?: Readonly<Record<string, string>>;
  /** Key of the result to an expression. */
  expressions?: Readonly<Record<string, string>>;
}

/**
 * The results of the block. `values` holds the values of its identifiers; one that is missing there lets a local
 * variable or default of the same name show. Throws when an expression cannot be computed.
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
