import { NavigationContext } from '@react-navigation/native';
import {
  type ContextType,
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useSyncExternalStore,
} from 'react';
import { AppState } from 'react-native';
import { watchBackKey } from '@/core/platform/backKey';

/** Whether the screen around the component is the one that the user sees; outside any screen always true. */
export function useFocused(): boolean {
  const screen = useContext(NavigationContext);
  return useSyncExternalStore(
    (changed) => {
      const offs = [screen?.addListener('focus', changed), screen?.addListener('blur', changed)];
      return () => {
        for (const off of offs) off?.();
      };
    },
    () => screen?.isFocused() ?? true,
  );
}

/** Calls `work` each time the user comes back to the screen around the component, not when it opens. */
export function useOnReturn(work: () => unknown) {
  const isFocused = useFocused();
  const wasLeft = useRef(false);
  const comeBack = useEffectEvent(() => void work());
  useEffect(() => {
    if (isFocused && wasLeft.current) comeBack();
    wasLeft.current = !isFocused;
  }, [isFocused]);
}

/** True while something covers the whole app. Sheets hide then, for they would lie above it. */
export const CoverContext = createContext(false);

const watchAppState = (changed: () => void) => {
  const subscription = AppState.addEventListener('change', changed);
  return () => subscription.remove();
};

const isInForeground = () => AppState.currentState !== 'background';

/** Whether the app is in the foreground. */
export const useForeground = (): boolean => useSyncExternalStore(watchAppState, isInForeground);

/**
 * For work outside of components: runs whenever the app is in the foreground. What `start` gives back ends it, and
 * the returned function ends it for good.
 */
export function whileInForeground(start: () => () => void): () => void {
  let stop: (() => void) | undefined;
  const follow = () => {
    if (isInForeground()) stop ??= start();
    else {
      stop?.();
      stop = undefined;
    }
  };
  const unwatch = watchAppState(follow);
  follow();
  return () => {
    unwatch();
    stop?.();
  };
}

/** Whether the user sees the screen around the component. While they do not, whatever moves by itself should rest. */
export function useSeen(): boolean {
  const focused = useFocused();
  const foreground = useForeground();
  return focused && foreground;
}

/** Resolves as soon as the user sees the screen. Outside any screen, only the app counts. */
export function untilSeen(screen: ContextType<typeof NavigationContext>): Promise<void> {
  const isSeen = () => (screen?.isFocused() ?? true) && isInForeground();
  if (isSeen()) return Promise.resolve();
  return new Promise((resolve) => {
    const look = () => {
      if (!isSeen()) return;
      for (const off of offs) off?.();
      resolve();
    };
    const offs = [screen?.addListener('focus', look), watchAppState(look)];
  });
}

/** Runs while the screen is focused and the app in the foreground; what `start` gives back ends it. */
export function useWhileActive(start: () => undefined | (() => void)) {
  const active = useSeen();
  useEffect(() => (active ? start() : undefined), [active, start]);
}

/** Answers Android's back key while the screen is focused; true keeps the key from going further. */
export function useHardwareBack(handle: () => boolean) {
  const focused = useFocused();
  const pressed = useEffectEvent(handle);
  useEffect(() => (focused ? watchBackKey(() => pressed()) : undefined), [focused]);
}
