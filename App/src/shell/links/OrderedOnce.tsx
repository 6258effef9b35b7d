import { useRoute } from '@react-navigation/native';
import { type ReactNode, useState, useSyncExternalStore } from 'react';
import { sentFromScreen, watchOrders } from '@/sdui/kit/followSent';
import { SentNotice } from './SentEarlier';

/**
 * Draws a screen, unless it would offer an order again: the answer to the order was lost, or a browser's "forward" has
 * brought the screen back after it was closed.
 */
export function OrderedOnce({ children }: { children: ReactNode }) {
  const screen = useRoute().key;
  const [isBroughtBack] = useState(() => !!sentFromScreen(screen));
  const told = useSyncExternalStore(watchOrders, () =>
    sentFromScreen(screen, isBroughtBack ? undefined : 'unconfirmed'),
  );
  return told ? <SentNotice told={told} /> : children;
}
