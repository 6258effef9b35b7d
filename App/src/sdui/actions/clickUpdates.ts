import { entryAt, valueAt } from '@/core/entries';
import { resolveScopeBlock, type ScopeBlock } from '@/core/expressions/scopeBlock';
import { calcExpression } from '@/core/expressions/tokens';
import { textOf } from '@/core/expressions/values';
import type { Get } from '@/core/react/tracked';
import { type AnyRecord, mapRecord, own, readKeys } from '@/core/records';
import { entriesAt, newEntries } from '@/sdui/kit/actionValues';

/** What a press writes into the component state. */
export interface ClickBlock {
  /** The value to store, in place of the one that the widget reports. */
  value?: unknown;
  stateIdentifier?: string;
  /** For each entry the field of the reported record that it takes. Entries that do not exist yet are left out. */
  identifiers?: AnyRecord;
  /** For each stored value a further entry to set, and the expression for that entry. */
  expressions?: Readonly<Record<string, { identifier?: string; expression?: string }>>;
  resolveExpressions?: ScopeBlock;
  selectedProps?: Selection;
}

/** Describes the chosen item in an entry of its own; with an `index` there is one such entry at a time. */
interface Selection {
  identifier?: string;
  index?: number;
  /** The attributes of the item. "_value" stands for the stored value, and "name_main" for a field of it. */
  attributes?: AnyRecord;
  /** A template for each entry. In it, "_value" and the name of one entry are replaced by their values. */
  subComponentAttributes?: AnyRecord;
}

const isPresent = (value: unknown) => value !== undefined && value !== null;

/** A value as text inside JSON: a quotation mark in it must not end the JSON text. */
const quoted = (value: unknown) => JSON.stringify(textOf(value ?? '')).slice(1, -1);

const filled = (template: unknown, value: unknown, get: Get): unknown =>
  JSON.parse(
    JSON.stringify(template)
      .replace(/\w*_main\b/, (key) => quoted(valueAt(get, key)))
      .replace('_value', () => quoted(value)),
  );

const attributeOf = (source: unknown, value: unknown) => {
  if (typeof source !== 'string') return source;
  if (source.includes('_value')) return value;
  return source.includes('_main') ? readKeys(value, [source]) : source;
};

function selectedEntries(selection: Selection, value: unknown, get: Get): AnyRecord {
  const { identifier, index, attributes, subComponentAttributes = {} } = selection;
  if (!identifier) return {};
  const name = (key: string) => (typeof index === 'number' ? `${key}-${index}` : key);
  return {
    ...Object.fromEntries(
      Object.entries(subComponentAttributes).map(([key, template]) => [
        name(key),
        filled(template, value, get),
      ]),
    ),
    [name(identifier)]: mapRecord(attributes, (source) => attributeOf(source, value)),
  };
}

/** Whether the entry describes the item that was chosen before. */
export function isEarlierSelection(key: string, { selectedProps }: ClickBlock): boolean {
  const { identifier, index, subComponentAttributes = {} } = selectedProps ?? {};
  const [, name] = /^(.+)-\d+$/.exec(key) ?? [];
  return (
    typeof index === 'number' &&
    !!name &&
    (name === identifier || Object.hasOwn(subComponentAttributes, name))
  );
}

/** The entries that a press writes. Later ones win. Throws when an expression cannot be computed. */
export function clickUpdates(block: ClickBlock, value: unknown, reported: unknown, get: Get): AnyRecord {
  const { identifiers = {}, stateIdentifier, resolveExpressions, selectedProps = {} } = block;
  const derived = own(block.expressions ?? {}, textOf(value));
  const taken = Object.entries(identifiers)
    .map(([key, field]) => [key, readKeys(reported, [textOf(field)])] as const)
    .filter(([key, part]) => isPresent(part) && isPresent(entryAt(get, key)));
  return {
    ...newEntries(value, get),
    ...(derived?.identifier && { [derived.identifier]: calcExpression(derived.expression ?? '', get) }),
    ...(stateIdentifier && { [stateIdentifier]: value }),
    ...Object.fromEntries(taken),
    ...(resolveExpressions && computed(resolveExpressions, get)),
    ...selectedEntries(selectedProps, value, get),
  };
}

/** The results of the block. Where an entry is empty, 0 or false, a local variable of the same name counts. */
const computed = (block: ScopeBlock, get: Get) =>
  resolveScopeBlock(
    block,
    Object.fromEntries(Object.entries(entriesAt(block.identifiers, get)).filter(([, value]) => value)),
  );
