import { useEffect, useEffectEvent, useRef } from 'react';
import { isRecord, isSame } from '@/core/records';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { loadHoldingsOf } from '@/features/shared/balances/holdings';
import type { OrderEntry } from './orderEntry';
import type { PagedOrders } from './usePagedOrders';

/** The links whose order was looked for. Each leads only once, or it would undo what the user chooses afterwards. */
const followed = new WeakSet<object>();

/**
 * For the list of open orders: a link to it may name an order that has been paid meanwhile. Then the finished orders open
 * in its place.
 */
export function useNamedOrder(list: PagedOrders<OrderEntry>, isOpen: boolean) {
  const link = useStore((_, entry) => entry('assetHomeSelectedTabParams'));
  const { answers } = list;
  const known = useRef(0);
  const begin = useEffectEvent(() => {
    // a list that is here already does not know the order yet
    known.current = answers;
    if (answers && isRecord(link) && link.orderId && !followed.has(link)) void list.reload();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each link names its own order
  useEffect(() => begin(), [link]);
  const look = useEffectEvent(() => {
    if (!isOpen || answers <= known.current || !isRecord(link) || !link.orderId || followed.has(link)) return;
    followed.add(link);
    if (list.orders.some(({ orderId }) => isSame(orderId, link.orderId))) return;
    setEntries({ assetHomeSelectedTabParams: { activeTab: 'history' } });
    void loadHoldingsOf('MUTUAL_FUNDS');
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each answer may have the order
  useEffect(() => look(), [link, answers]);
}
