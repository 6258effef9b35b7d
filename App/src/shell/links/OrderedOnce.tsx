import { useRoute } from '@react-navigation/native';
import { type ReactNode, useState, useSyncExternalStore } from 'react';
import { sentFromScreen, unconfirmedFrom, watchOrders } from '@/sdui/kit/followSent';
import { SentNotice } from './SentEarlier';

/**
 * Draws a screen, unless it would offer an order again: the answer to the order was lost, or a browser's "forward" has
 * brought the screen back after it was closed.
 */
export function OrderedOnce({ children }: { children: ReactNode }) {
  const screen = useRoute().key;
  const [find] = useState(() => (sentFromScreen(screen) ? sentFromScreen : unconfirmedFrom));
  const told = useSyncExternalStore(watchOrders, () => find(screen));
  return told ? <SentNotice told={told} /> : children;
}
