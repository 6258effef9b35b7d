import { useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { goBack } from '@/core/navigation/navigation';
import { hasSentOrder } from '@/sdui/kit/followSent';

/** Draws a screen. One that has sent an order before it opens was brought back by a browser, and leads back again. */
export function OrderedOnce({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const [isBroughtBack] = useState(() => hasSentOrder(key));
  useEffect(() => {
    if (isBroughtBack) goBack();
  }, [isBroughtBack]);
  return isBroughtBack ? null : children;
}
