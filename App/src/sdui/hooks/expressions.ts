import { entryAt, entryValue, storedAt, valueAt } from '@/core/entries';
import { evaluate } from '@/core/expressions/evaluate';
import { resolveExpression } from '@/core/expressions/tokens';
import { amountOf, textOf } from '@/core/expressions/values';
import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { cutAmount } from '@/core/money/decimal';
import { abbreviate, formatCurrency } from '@/core/money/format';
import { useLateFile } from '@/core/react/later';
import { type Get, useTracked } from '@/core/react/tracked';
import { type AnyRecord, isRecord, own } from '@/core/records';
import { matchesPattern, patternLibrary } from '@/sdui/kit/patterns';

declare module '@/core/layout' {
  interface HookAttributes {
    expression?: string;
    /** The attribute that takes the expression's value. */
    expressionKey?: string;
    /** Stands before the value. */
    prefix?: string;
    componentStateKey?: string;
    applyFormatting?: boolean;
    precision?: number;
    currencyFormatter?: boolean;
    nFormatter?: boolean;
    /** The entry that is tested. */
    stateKey?: string;
    operation?: 'equal' | 'hasValue' | 'in-range';
    identifiers?: AnyRecord | readonly AnyRecord[];
    /** Attributes for when the test holds, and for when it does not. */
    success?: AnyRecord;
    failure?: AnyRecord;
    /** The entry from which each attribute is taken. */
    updateProps?: AnyRecord;
  }
}

/** The node with attributes that are computed from the component state; as it is when there are none. */
function useComputed(node: LayoutNode, compute: (attributes: AnyRecord, get: Get) => AnyRecord | undefined) {
  const { attributes = {} } = node;
  const computed = useTracked((get) => compute(attributes, get));
  return computed && { itemData: withAttributes(node, computed) };
}

function formatted(value: unknown, { precision, currencyFormatter, nFormatter }: AnyRecord): unknown {
  let text = value;
  if (typeof precision === 'number') text = cutAmount(text, precision) || text;
  if (currencyFormatter) text = formatCurrency(text) || text;
  if (nFormatter) text = abbreviate(text) || text;
  return text;
}

/** One attribute that shows the value of an expression. */
export const useExpressionHook: DataHook = (node) =>
  useComputed(node, (attributes, get) => {
    const { expression, expressionKey, prefix, componentStateKey, applyFormatting } = attributes;
    if (!expressionKey) return undefined;
    const name = textOf(expressionKey);
    const base = componentStateKey ? textOf(componentStateKey) : undefined;
    const result = resolveExpression(expression, get, base);
    const value = applyFormatting ? formatted(result, attributes) : result;
    // the layout's own text stands until there is a value: while an entry is missing, the result is the text "0"
    if ((!value || value === '0' || result === '0') && attributes[name]) return undefined;
    return { [name]: typeof value === 'boolean' ? value : textOf(prefix ?? '') + textOf(value) };
  });

const chosen = (attributes: AnyRecord, holds: boolean | undefined): AnyRecord => {
  const choice = holds === undefined ? undefined : holds ? attributes.success : attributes.failure;
  return isRecord(choice) ? choice : {};
};

/** Attributes that depend on whether an entry matches a pattern. */
export const useRegexExpression: DataHook = (node) => {
  const { content: library } = useLateFile(patternLibrary);
  return useComputed(node, (attributes, get) => {
    const { expression, stateKey } = attributes;
    const text = valueAt(get, stateKey);
    if (!library || !expression || typeof text !== 'string' || !text) return undefined;
    return chosen(attributes, matchesPattern(textOf(expression), text));
  });
};

/** Tests of entries, by the names that layouts use. Undefined when the layout gives too little to decide. */
const tests: Readonly<
  Record<string, (read: (key: unknown) => unknown, keys: unknown) => boolean | undefined>
> = {
  equal: (read, keys) => {
    const pairs = (Array.isArray(keys) ? keys : [keys]).filter(isRecord);
    return pairs.length ? pairs.every((pair) => read(pair.value) === pair.compareToValue) : undefined;
  },
  hasValue: (read, keys) => (isRecord(keys) && read(keys.value) ? true : undefined),
  'in-range': (read, keys) => {
    if (!isRecord(keys)) return undefined;
    const [value = 0, least = 0, most = 0] = [keys.value, keys.range_min, keys.range_max].map((key) =>
      amountOf(read(key)),
    );
    return Number.isNaN(value + least + most) ? undefined : least <= value && value <= most;
  },
};

/** An attribute that is taken from an entry, as it is or written into a template. */
function taken(source: unknown, get: Get): unknown {
  if (!isRecord(source)) return entryAt(get, source);
  const { stateIdentifier, value: template, operation, shouldFormatNumber } = source;
  const key = textOf(stateIdentifier);
  const entry = entryAt(get, key);
  if (operation !== 'replace' || typeof template !== 'string' || !template) return entry;
  const value = entryValue(entry) ?? '';
  const text = shouldFormatNumber && value ? formatCurrency(value, { precision: 0 }) : '';
  // a function, because a text may hold signs that mean something in a replacement
  return template.replace(key, () => text || textOf(value));
}

/** Attributes that depend on a test of entries, and attributes that are taken from entries. */
export const useMathExpression: DataHook = (node) =>
  useComputed(node, (attributes, get) => {
    const { operation, identifiers, updateProps } = attributes;
    const read = (key: unknown) => valueAt(get, key);
    const update = Object.entries(isRecord(updateProps) ? updateProps : {});
    return {
      ...chosen(attributes, own(tests, operation)?.(read, identifiers)),
      ...Object.fromEntries(update.map(([name, source]) => [name, taken(source, get)])),
    };
  });

const textsOf = (list: unknown) => (Array.isArray(list) ? list.map(textOf) : []);

interface CustomDetails {
  isExpression?: boolean;
  /** The names in the expressions, which are entries themselves unless `expressionCalcParams` has their paths. */
  expressionParams?: readonly string[];
  isDeepStateCalc?: boolean;
  expressionCalcParams?: readonly string[];
  /** The expression for each attribute. */
  expressions?: Readonly<Record<string, string>>;
  allowFalsy?: boolean;
  /** Removes `prefixSign`, or else "-", from the beginning of a text. */
  isRemovePrefixSign?: boolean;
  prefixSign?: string;
}

/**
 * Computes attributes by expressions over named entries. When one result shows that a value is missing, no attribute
 * changes.
 */
export const useCustomExpression: DataHook<CustomDetails> = (node) =>
  useComputed(node, (_attributes, get) => {
    const { dataFetchDetails: details = {} } = node;
    if (details.isExpression !== true || !isRecord(details.expressions)) return undefined;
    const names = textsOf(details.expressionParams);
    const paths = details.isDeepStateCalc === true ? textsOf(details.expressionCalcParams) : names;
    const valueFor = (name: string) => storedAt(get, paths[names.indexOf(name)]);
    const sign = textOf(details.prefixSign || '-');
    const computed: AnyRecord = {};
    try {
      for (const [name, text] of Object.entries(details.expressions)) {
        const value = evaluate(textOf(text), valueFor, names);
        if (!value && !details.allowFalsy) continue;
        if (Number.isNaN(value) || (typeof value === 'string' && value.includes('undefined')))
          return undefined;
        const isSigned = details.isRemovePrefixSign && typeof value === 'string' && value.startsWith(sign);
        computed[name] = isSigned ? value.slice(sign.length) : value;
      }
      return computed;
    } catch {
      return undefined;
    }
  });
