import { useState } from 'react';
import { entryAt } from '@/core/entries';
import { textOf } from '@/core/expressions/values';
import { type DataHook, type EventDetails, type LayoutNode, withAttributes } from '@/core/layout';
import { type Get, useTracked } from '@/core/react/tracked';
import { type AnyRecord, isRecord, mapRecord, readKeys, readPath } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import type { OperationContext } from '@/data/graphql/tenant';
import { append, overlay } from '@/data/store/componentState';
import { entries, setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { currentState } from '@/sdui/kit/actionValues';
import { receive, useFeed } from '@/sdui/kit/feed';
import { detailsOf, recordAt, symbolOf, valuesAt } from '@/sdui/kit/hookValues';
import { useLayoutQuery } from '@/sdui/kit/layoutQuery';
import { mergedEntries } from './mergeState';

interface Details {
  /** Sent once, for the first content of the node. */
  query?: string;
  params?: AnyRecord;
  context?: OperationContext;

  subscriptionQuery?: string;
  /** The entry with the value of each parameter. `stateKey` names the entry that the messages go to. */
  subscriptionParams?: { identifiers?: Readonly<Record<string, string>> };
  useCase?: unknown;

  /** The entry with the live records, the symbol of the one that the node shows, and its field for each attribute. */
  stateKey?: string;
  symbol?: string;
  mapper?: AnyRecord;

  /** Further entries that a message changes. These take one field of a record, whose symbol is in another entry … */
  updateStateParams?: readonly {
    keyIdentifier: string;
    stateMapper: { keyToMap: string; stateName: string };
  }[];
  /** … and these take over the record at a path, or all records. */
  updateOtherStateParams?: readonly { stateMapper: { keyToMap?: string; stateName: string } }[];
}

interface FirstAnswer {
  data?: LayoutNode | readonly LayoutNode[];
  attributesOnly?: boolean;
  updateSubComponents?: boolean;
  subscriptionParams?: AnyRecord;
  updateStateParams?: AnyRecord;
  eventDetails?: EventDetails;
}

function filled(node: LayoutNode, { data, attributesOnly, updateSubComponents }: FirstAnswer): LayoutNode {
  if (attributesOnly && isRecord(data)) return data;
  return updateSubComponents && Array.isArray(data) ? { ...node, subComponents: data } : node;
}

/** The node's attributes from its live record. They stay as they are while there is no such record. */
function liveAttributes({ stateKey = '', symbol, mapper }: Details, get: Get): AnyRecord {
  const record = symbol ? recordAt(get, stateKey, symbolOf(symbol, get)) : {};
  return record ? mapRecord(mapper, (field) => readKeys(record, [textOf(field)])) : {};
}

/** The items that the layout has filled in. */
const given = <T extends { stateMapper: object }>(items: readonly T[] = []) =>
  items.filter((item) => isRecord(item) && isRecord(item.stateMapper));

function takeOver(message: AnyRecord, stateKey: string, details: Details) {
  const records = receive(stateKey, (entry) => append(entry, message));
  for (const { stateMapper } of given(details.updateOtherStateParams)) {
    const part = stateMapper.keyToMap ? readPath(records, stateMapper.keyToMap) : records;
    if (isRecord(part)) receive(stateMapper.stateName, (entry) => overlay(entry, part));
  }
  for (const { keyIdentifier, stateMapper } of given(details.updateStateParams)) {
    const value = readKeys(records, [textOf(entries()[keyIdentifier]), stateMapper.keyToMap]);
    if (value) setEntries({ [stateMapper.stateName]: value });
  }
}

/** Asks for the node's content once, and then keeps an entry of the component state live, which the node may show. */
function useAttachedFeed(node: LayoutNode, details: Details, sendsAll: boolean) {
  const { query, subscriptionQuery, mapper, useCase } = details;
  const { stateKey, assetSymbols, ...others } = details.subscriptionParams?.identifiers ?? {};
  const [first, setFirst] = useState<FirstAnswer>({});

  const userId = useStore(({ user }) => user.userId);
  const { attributes, params } = useTracked((get) => ({
    attributes: node.attributes?.attributesOnly ? liveAttributes(details, get) : undefined,
    params: {
      ...(sendsAll && (first.subscriptionParams ?? valuesAt(others, get))),
      assetSymbols: entryAt(get, assetSymbols) ?? first.subscriptionParams?.assetSymbols,
      userId,
    },
  }));

  useLayoutQuery({
    name: query,
    params: { ...details.params, ...valuesAt(details.params?.identifiers, currentState) },
    trigger: 'once',
    context: details.context,
    answered: (answer) => {
      if (!isRecord(answer)) return;
      const { updateStateParams, eventDetails } = answer as FirstAnswer;
      setFirst(answer);
      if (updateStateParams) setEntries(mergedEntries(updateStateParams, entries()));
      logEvent(eventDetails);
    },
  });
  useFeed({
    name: subscriptionQuery,
    params: { ...params, stateKey, mapper, useCase, queryName: subscriptionQuery },
    entry: stateKey,
    onData: (message) => {
      if (stateKey) takeOver(message, stateKey, details);
    },
  });

  const shown = filled(node, first);
  return { itemData: attributes ? withAttributes(shown, attributes) : shown };
}

export const useAttachDynamicSubscription: DataHook<Details> = (node) =>
  useAttachedFeed(node, { ...node.dataFetchDetails, updateOtherStateParams: undefined }, false);

export const useAttachDynamicSubscriptionV3: DataHook<Details> = (node) =>
  useAttachedFeed(node, detailsOf(node), true);
