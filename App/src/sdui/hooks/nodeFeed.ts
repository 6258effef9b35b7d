import { useEffect, useEffectEvent, useState } from 'react';
import { textOf } from '@/core/expressions/values';
import { type DataHook, type LayoutNode, withAttributes } from '@/core/layout';
import { type AnyRecord, isRecord, readKeys } from '@/core/records';
import { append } from '@/data/store/componentState';
import { setEntries } from '@/data/store/entries';
import { useFeed } from '@/sdui/kit/feed';
import { detailsOf } from '@/sdui/kit/hookValues';

declare module '@/core/layout' {
  interface HookAttributes {
    /** The id by which messages name this node. */
    id?: string;
    subscriptionParams?: { identifiers?: AnyRecord; updateStateValue?: string };
  }
}

/** Copies attributes of a live node into entries that other nodes read, at first and after each change. */
function usePublished({ attributes = {}, updateStateIdentifier = [] }: LayoutNode = {}) {
  const entries = Object.fromEntries(
    updateStateIdentifier.map(({ stateName, attributesMap }) => [stateName, attributes[attributesMap]]),
  );
  const publish = useEffectEvent(() => setEntries(entries));
  const content = JSON.stringify(entries);
  useEffect(() => {
    if (content !== '{}') publish();
  }, [content]);
}

/** Keeps the node itself live, or its children: each message brings new attributes by the `id` among the old ones. */
export const useGenericRealtime: DataHook<{ subscriptionQuery?: string; mapper?: AnyRecord }> = (node) => {
  const [live, setLive] = useState<unknown>({});
  const { attributes, subComponents } = node;
  const { subscriptionQuery, mapper } = detailsOf(node);
  const isAlone = attributes?.attributesOnly === true;
  const { identifiers } = (attributes?.subscriptionParams ?? {}) as { identifiers?: AnyRecord };
  useFeed({
    name: subscriptionQuery,
    params: {
      ...identifiers,
      mapper,
      subComponentsData: isAlone ? attributes : subComponents,
    },
    asSent: true,
    onData: (message) => setLive((held: unknown) => append(held, message)),
  });

  const updated = (each: LayoutNode) => {
    const changes = readKeys(live, [textOf(each.attributes?.id)]);
    return isRecord(changes) ? withAttributes(each, changes) : each;
  };
  const itemData = isAlone ? updated(node) : { ...node, subComponents: subComponents?.map(updated) };
  usePublished(isAlone ? itemData : undefined);
  return { itemData };
};
