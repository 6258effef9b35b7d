import { useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { goBack } from '@/core/navigation/navigation';
import { useFocused } from '@/core/react/focus';
import { hasSentOrder } from '@/sdui/kit/followSent';

/**
 * Draws a screen. One that has sent an order before it opens was brought back by a browser: when the user comes to it, it
 * leads back again.
 */
export function OrderedOnce({ children }: { children: ReactNode }) {
  const { key } = useRoute();
  const [isBroughtBack] = useState(() => hasSentOrder(key));
  const isFocused = useFocused();
  useEffect(() => {
    if (isBroughtBack && isFocused) goBack();
  }, [isBroughtBack, isFocused]);
  return isBroughtBack ? null : children;
}
