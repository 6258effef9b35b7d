import { useRoute } from '@react-navigation/native';
import { type ReactNode, useState, useSyncExternalStore } from 'react';
import { offersAgain, sentFromScreen, watchOrders } from '@/sdui/kit/followSent';
import { SentNotice } from './SentEarlier';

/**
 * Draws a screen, unless it would offer an order again: the answer to the order was lost, or the screen was opened again
 * after the order was sent.
 */
export function OrderedOnce({ children }: { children: ReactNode }) {
  const route = useRoute();
  const [isOpenedAgain] = useState(() => offersAgain(route));
  const told = useSyncExternalStore(watchOrders, () =>
    sentFromScreen(route.key, isOpenedAgain ? undefined : 'unconfirmed'),
  );
  return told ? <SentNotice told={told} /> : children;
}
