import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { useFocused } from './focus';
import { comesToFront } from './inFront';
import { LiveContext, LiveState } from './tracked';

interface Transition {
  data?: { closing: boolean };
}

/**
 * Around each screen: what is drawn there follows the store while the user can see it. A covered screen rests, and
 * catches up before it is seen again.
 */
export function ScreenState({ children }: { children: ReactNode }) {
  const { store } = useContext(LiveContext);
  const [live] = useState(() => new LiveState(store));
  const screen = useContext(NavigationContext);
  const isFocused = useFocused();
  useLayoutEffect(() => {
    live.rest(!isFocused);
    // a swipe back uncovers this screen before it is certain that the user returns to it
    return screen?.addListener('transitionStart' as never, ({ data }: Transition) =>
      live.rest(!isFocused && data?.closing !== false),
    );
  }, [live, screen, isFocused]);
  useLayoutEffect(() => {
    if (isFocused) comesToFront();
  }, [isFocused]);
  return <LiveContext value={live}>{children}</LiveContext>;
}
