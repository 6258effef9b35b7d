import { entryAt, storedAt } from '@/core/entries';
import {
  type Conditions,
  expressionAttributes,
  updateAttributesBasedOnConditions,
} from '@/core/expressions/attributes';
import { textOf } from '@/core/expressions/values';
import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { useFocused } from '@/core/react/focus';
import { type Get, useTracked } from '@/core/react/tracked';
import { useReported } from '@/core/react/useReported';
import { type AnyRecord, isRecord, mapRecord, readKeys, readPath } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { type CallbackRequest, handleCallBack } from '@/sdui/kit/callBack';
import {
  chosenAttributes,
  detailsOf,
  type FilledCondition,
  fieldAttributes,
  recordAt,
  symbolOf,
} from '@/sdui/kit/hookValues';
import { useLayoutQuery } from '@/sdui/kit/layoutQuery';
import { byPage } from '@/sdui/kit/origin';
import { findFormula } from '@/sdui/kit/registries';

interface Details {
  /** The entry with attributes for this node, or with a record for each `symbol`. */
  stateKey?: string;
  symbol?: string;
  /** The source of each attribute: an entry, a field of the symbol's record, or a formula that computes it. */
  mapper?: AnyRecord;
  condition?: FilledCondition;
  specificConditions?: Conditions & { identifiers?: readonly string[] };
  itemIsVisibleStateKey?: string;
  itemIsVisibleInitialValue?: boolean;

  query?: string;
  /** The keys are the parameters of the query. Each gets the value of the node's own entry, or else its default. */
  params?: AnyRecord;
  defaultParams?: AnyRecord;
}

/** The result of a formula, which gets fields of the node's own entry, or else entries of the component state. */
function computed({ functionName, params }: AnyRecord, own: unknown, get: Get): unknown {
  const read = (key: unknown) => (own === undefined ? entryAt(get, key) : readPath(own, textOf(key)));
  const argument = isRecord(params) ? mapRecord(params, read) : params && read(params);
  return findFormula(functionName)?.(argument);
}

function mapped(node: LayoutNode, { mapper }: Details, own: unknown, get: Get): AnyRecord {
  const attributes: AnyRecord = {};
  for (const [name, source] of Object.entries(mapper ?? {})) {
    if (!source) continue;
    const value = isRecord(source) ? computed(source, own, get) : entryAt(get, source);
    if (value !== undefined && value !== null) attributes[name] = value;
  }
  const isField = mapper && node.inputChangeHookIdentifier === 'form_textInput_main';
  return isField ? { ...attributes, ...fieldAttributes(node, get) } : attributes;
}

/** The attributes of one asset, whose record stands among many in an entry. */
const ofRecord = (record: unknown, { mapper }: Details): AnyRecord | undefined =>
  record ? mapRecord(mapper, (field) => readKeys(record, [textOf(field)])) : undefined;

function byConditions({ specificConditions: conditions }: Details, get: Get): AnyRecord | undefined {
  const names = conditions?.identifiers ?? [];
  return (
    conditions && expressionAttributes(updateAttributesBasedOnConditions(conditions, names, get), names, get)
  );
}

/**
 * All that the state says about the node's attributes; later ones win. What fails is reported, and what was found
 * before it still counts.
 */
function attributesOf(node: LayoutNode, details: Details, get: Get) {
  const { attributesIdentifier, index, unSelectedProps } = node;
  const ownKey =
    attributesIdentifier && index !== undefined ? `${attributesIdentifier}-${index}` : attributesIdentifier;
  const { symbol, stateKey = ownKey } = details;
  const record = symbol && recordAt(get, stateKey ?? '', symbolOf(symbol, get));
  const own = symbol ? undefined : entryAt(get, stateKey);
  // the entry with all records changes often, so it is only read for a row that has no record in it
  const isChosen = index === undefined || !!record || (!!symbol && entryAt(get, stateKey) !== undefined);
  const steps = [
    () => (symbol ? ofRecord(record, details) : mapped(node, details, own, get)),
    () => details.condition && chosenAttributes(details.condition, get),
    () => byConditions(details, get),
  ];
  const attributes = {
    ...((own ?? (isChosen ? undefined : unSelectedProps)) as AnyRecord | undefined),
  };
  try {
    for (const step of steps) Object.assign(attributes, step());
  } catch (error) {
    return { attributes, problem: String(error) };
  }
  return { attributes };
}

interface Answer {
  stateIdentifier?: string;
  data?: unknown;
  callBack?: CallbackRequest;
}

/** Derives a node's attributes, and whether it shows at all, from the component state, which a query may fill. */
export const useUpdateAttributes: DataHook<Details> = (node) => {
  const details = detailsOf(node);
  const {
    query,
    params,
    defaultParams = {},
    itemIsVisibleStateKey,
    itemIsVisibleInitialValue = true,
  } = details;
  const isFocused = useFocused();

  const { attributes, problem, flag, entry } = useTracked((get) => ({
    ...attributesOf(node, details, get),
    flag: storedAt(get, itemIsVisibleStateKey),
    entry: query ? entryAt(get, node.stateIdentifier) : undefined,
  }));
  useReported(problem);

  useLayoutQuery({
    name: query,
    params: mapRecord(params, (_, name) => entry ?? defaultParams[name]),
    trigger: entry,
    answered: (answer) => {
      const { stateIdentifier, data, callBack } = (answer ?? {}) as Answer;
      if (stateIdentifier) setEntries({ [stateIdentifier]: data });
      // once the user has left the screen, an answer opens no page
      if (callBack?.action)
        void byPage(() => handleCallBack(isFocused ? callBack : { params: callBack.params }));
    },
  });

  const isVisible = flag === undefined ? itemIsVisibleInitialValue : flag;
  return { itemData: isVisible ? withAttributes(node, attributes) : null };
};
