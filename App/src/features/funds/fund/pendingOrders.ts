import { useEffect } from 'react';
import type { DataHook } from '@/core/layout';
import { useFocused } from '@/core/react/focus';
import { recordsIn } from '@/core/records';
import { GET_MF_PENDING_ORDERS_CARD } from '@/data/catalogue/funds';
import { useAsk } from '@/data/graphql/useAsk';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';

declare module '@/core/layout' {
  interface HookAttributes {
    /** The symbol of the fund whose orders are listed. */
    symbol?: string;
  }
}

/** The pending orders for a fund. They are loaded again each time the user comes to its page. */
export const usePendingOrders: DataHook = (node) => {
  const canTrade = useStore(
    ({ authReducer, user }) =>
      authReducer.authState.isMutualFundsEnabled && user.mfHome?.is_ready_for_trade === true,
  );
  const isFocused = useFocused();
  const params = { ...node.attributes, version: 'v2' };
  const { value } = useAsk(GET_MF_PENDING_ORDERS_CARD, { params }, { skip: !canTrade || !isFocused });
  const orders = recordsIn(value);
  const hasOrders = orders.length > 0;
  useEffect(() => {
    // other parts of the page read this entry
    if (value !== undefined) setEntries({ isPendingOrders: hasOrders && value });
  }, [value, hasOrders]);
  return { itemData: canTrade && hasOrders ? { ...node, subComponents: orders } : null };
};
