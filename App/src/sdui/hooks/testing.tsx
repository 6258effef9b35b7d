import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react';
import type { DataHook, LayoutNode } from '@/core/layout';
import { LiveContext, LiveState } from '@/core/react/tracked';
import { store } from '@/data/store/store';

/** Sends the app to the background, as a browser does with a tab that another one covers. */
export function sendAway(isAway: boolean) {
  Object.defineProperty(document, 'visibilityState', {
    value: isAway ? 'hidden' : 'visible',
    configurable: true,
  });
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
}

/** A data hook at work on a screen, which another one may cover. */
export function onScreen(useData: DataHook, node: LayoutNode) {
  const live = new LiveState(store);
  const watchers = new Set<() => void>();
  let isFocused = true;
  const screen = {
    isFocused: () => isFocused,
    addListener(_: string, changed: () => void) {
      watchers.add(changed);
      return () => watchers.delete(changed);
    },
  };
  const { result, unmount } = renderHook(() => useData(node, {}, false), {
    wrapper: ({ children }) => (
      <NavigationContext value={screen as never}>
        <LiveContext value={live}>{children}</LiveContext>
      </NavigationContext>
    ),
  });
  return {
    /** What is drawn; null for a hidden node. */
    shown: () => (result.current ? result.current.itemData : node),
    cover(isCovered: boolean) {
      isFocused = !isCovered;
      act(() => {
        for (const changed of watchers) changed();
      });
    },
    leave: unmount,
  };
}
