import { ApolloProvider } from '@apollo/client/react';
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import type { DataHook, LayoutNode } from '@/core/layout';
import { LiveContext, LiveState } from '@/core/react/tracked';
import { client } from '@/data/graphql/client';
import { store } from '@/data/store/store';

const live = new LiveState(store);

/** The app's store and backend around what a test draws: `render(<Page />, { wrapper: Connected })`. */
export const Connected = ({ children }: { children: ReactNode }) => (
  <LiveContext value={live}>
    <ApolloProvider client={client}>{children}</ApolloProvider>
  </LiveContext>
);

/** `Connected` inside of a screen. `cover(true)` acts as if another screen had been opened on top. */
export function screenForTest() {
  const watchers = new Set<() => void>();
  let isFocused = true;
  const navigation = {
    isFocused: () => isFocused,
    addListener(event: string, changed: () => void) {
      if (event === 'focus' || event === 'blur') watchers.add(changed);
      return () => watchers.delete(changed);
    },
  };
  return {
    wrapper: ({ children }: { children: ReactNode }) => (
      <NavigationContext value={navigation as never}>
        <Connected>{children}</Connected>
      </NavigationContext>
    ),
    cover(isCovered: boolean) {
      isFocused = !isCovered;
      act(() => {
        for (const changed of watchers) changed();
      });
    },
  };
}

/** A data hook at work on such a screen. */
export function onScreen(useData: DataHook, node: LayoutNode) {
  const { wrapper, cover } = screenForTest();
  const { result, unmount } = renderHook(() => useData(node, {}, false), { wrapper });
  return {
    /** The node that the hook shows; null when it hides it. */
    shown: () => (result.current ? result.current.itemData : node),
    cover,
    leave: unmount,
  };
}

/** Sends the app to the background, as a browser does with a tab that another one covers. */
export function sendAway(isAway: boolean) {
  Object.defineProperty(document, 'visibilityState', {
    value: isAway ? 'hidden' : 'visible',
    configurable: true,
  });
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
}
