import { entryAt, entryValue, valueAt } from '@/core/entries';
import { textOf } from '@/core/expressions/values';
import type { LayoutNode } from '@/core/layout';
import { formatKeyboardInput } from '@/core/money/typing';
import type { Get } from '@/core/react/tracked';
import { type AnyRecord, isRecord, mapRecord, readKeys } from '@/core/records';

/** What the layout tells the hook. */
export const detailsOf = <D extends object>({ dataFetchDetails }: { dataFetchDetails?: D }): Partial<D> =>
  dataFetchDetails ?? {};

/** One asset's record in an entry that holds many: only that record wakes the reader. */
export function recordAt(get: Get, entry: string, symbol: string): unknown {
  if (!entry || !symbol) return undefined;
  // a share such as BRK.B would be taken for a path
  return /[.[\]]/.test(symbol) ? readKeys(entryAt(get, entry), [symbol]) : entryAt(get, `${entry}.${symbol}`);
}

/** A symbol, or the one in the entry that is named in its place. */
export const symbolOf = (symbol: string, get: Get) =>
  symbol.includes('_main') ? textOf(entryAt(get, symbol) ?? '') : symbol;

/** The value of the entry for each name. Names without a value are left out when the record is sent. */
export const valuesAt = (entries: unknown, get: Get) => mapRecord(entries, (key) => valueAt(get, key));

/** Whether an entry counts as filled in: an input only when it has no complaint. */
const isFilled = (entry: unknown) =>
  typeof entry === 'object' && entry !== null
    ? readKeys(entry, ['error']) === '' && !!readKeys(entry, ['value'])
    : !!entry;

/** Attributes that depend on whether all of the entries are filled in. */
export interface FilledCondition {
  identifiers?: readonly string[] | AnyRecord;
  success?: AnyRecord;
  failure?: AnyRecord;
}
export function chosenAttributes({ identifiers = [], success, failure }: FilledCondition, get: Get) {
  const names = isRecord(identifiers) ? Object.keys(identifiers) : (identifiers as readonly string[]);
  return names.every((name) => isFilled(entryAt(get, name))) ? success : failure;
}

declare module '@/core/layout' {
  interface HookAttributes {
    /** A field shows its entry with grouped digits. */
    isValueFormatted?: boolean;
  }
}

/** What a text field shows: the text in its entry, and the complaint beside it. */
export function fieldAttributes({ stateIdentifier, attributes = {} }: LayoutNode, get: Get): AnyRecord {
  const entry = entryAt(get, stateIdentifier);
  const value = entryValue(entry) ?? '';
  const precision = Number(attributes.precision) || 2;
  return {
    value: attributes.isValueFormatted ? formatKeyboardInput(textOf(value), { precision }) : value,
    isOwned: true,
    errorMessage: readKeys(entry, ['error']) ?? '',
  };
}
