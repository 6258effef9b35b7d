import { useEffect, useEffectEvent, useRef } from 'react';
import { isSame } from '@/core/records';
import { setEntries, setEntryAt } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import type { OrderEntry } from './orderEntry';
import type { PagedOrders } from './usePagedOrders';

/**
 * For the list of open orders: a link to it may name an order that has been paid meanwhile. Then the finished orders open
 * in its place, unless the user has chosen a tab since. `index` is the place of the list's page among the tabs.
 */
export function useNamedOrder(list: PagedOrders<OrderEntry>, isOpen: boolean, index = 0) {
  const place = `nestedSelectedTabData.${index}.orderId`;
  const named = useStore((_, entry) => entry(place));
  const { answers } = list;
  const known = useRef(0);
  const begin = useEffectEvent(() => {
    // a list that is here already does not know the order yet
    known.current = answers;
    if (answers && named) void list.reload();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each link names its own order
  useEffect(() => begin(), [named]);
  const look = useEffectEvent(() => {
    if (!isOpen || !named || answers <= known.current) return;
    // it leads only once, or it would undo what the user chooses afterwards
    setEntryAt(place, undefined);
    if (!list.orders.some(({ orderId }) => isSame(orderId, named)))
      setEntries({ assetHomeSelectedTabParams: { activeTab: 'history' } });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer may have the order
  useEffect(() => look(), [named, answers]);
}
