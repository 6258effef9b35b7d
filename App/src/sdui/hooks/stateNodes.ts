import { useLayoutEffect, useState } from 'react';
import { entryAt, storedAt } from '@/core/entries';
import { textOf } from '@/core/expressions/values';
import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { useTracked } from '@/core/react/tracked';
import { type AnyRecord, mapRecord, readKeys } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { detailsOf } from '@/sdui/kit/hookValues';

/** Puts an entry into one attribute, which is the node's text unless the layout says another. */
export const useComponentState: DataHook = (node) => {
  const value = useTracked((get) => entryAt(get, node.stateIdentifier) ?? '');
  return { itemData: withAttributes(node, { [textOf(node.attributes?.stateKey ?? 'text')]: value }) };
};

/** Shows the node only while an entry is true. */
export const useShownByState: DataHook<{ stateKey?: string; initialValue?: boolean }> = (node) => {
  const { stateKey, initialValue } = detailsOf(node);
  const isShown = useTracked((get) => {
    const flag = storedAt(get, stateKey);
    return !!(flag === undefined ? initialValue : flag);
  });
  return { itemData: isShown ? node : null };
};

/** Takes the node's children from an entry, to which actions add them; while it is empty, the node has its own. */
export const useChildrenFromState: DataHook = (node) => {
  const { stateIdentifier, stateType } = node;
  // in a layout effect, so that the user never sees what an earlier screen has left there
  useLayoutEffect(() => {
    if (stateIdentifier && stateType === 'array') setEntries({ [stateIdentifier]: [] });
  }, [stateIdentifier, stateType]);
  const list = useTracked((get) => entryAt(get, stateIdentifier));
  const hasList = Array.isArray(list) && list.length > 0;
  return { itemData: hasList ? { ...node, subComponents: list as readonly LayoutNode[] } : node };
};

interface Source {
  /** The entry with records by symbol, and the one with the symbol. */
  listenToStateIdentifier?: string;
  symbolIdentifier?: string;
  /** The field of the record for each attribute; "<ENTIRE>" stands for the record itself. */
  attributeToUpdate?: AnyRecord;
}

/**
 * Copies fields of a record into attributes whenever the records change. What was copied stays: a sheet that is closing
 * still shows its asset, though the symbol is gone.
 */
export const useReadState: DataHook<Source> = (node) => {
  const { listenToStateIdentifier, symbolIdentifier, attributeToUpdate } = detailsOf(node);
  const { records, symbol } = useTracked((get) => ({
    records: entryAt(get, listenToStateIdentifier),
    symbol: entryAt(get, symbolIdentifier),
  }));
  const [copied, copy] = useState<{ from?: unknown; attributes: AnyRecord }>({ attributes: {} });
  if (records && records !== copied.from) {
    const record = readKeys(records, [textOf(symbol)]);
    const attributes = mapRecord(attributeToUpdate, (field) =>
      field === '<ENTIRE>' ? record : readKeys(record, [textOf(field)]),
    );
    copy({ from: records, attributes: { ...copied.attributes, ...attributes } });
  }
  return { itemData: withAttributes(node, copied.attributes) };
};
