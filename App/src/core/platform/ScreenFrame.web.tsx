import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocused } from '@/core/react/focus';
import { followFocus } from './keptFocus';
import type { ScreenFrameProps } from './ScreenFrame';

/** The frame of the screen that the user sees. */
let seen: HTMLElement | undefined;

/** Gives the focus to the screen that the user sees, if nothing has it. */
export function focusScreen() {
  if (document.activeElement === document.body) seen?.focus({ preventScroll: true });
}

/**
 * Gives the focus to a new screen, and back to where it was when the user returns: else it would be nowhere, and a
 * screen reader silent.
 */
export function ScreenFrame({ title, children }: ScreenFrameProps) {
  const isFocused = useFocused();
  const ref = useRef<View>(null);
  const last = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const frame = ref.current as unknown as HTMLElement | null;
    if (!isFocused || !frame) return;
    const isFirst = !seen;
    seen = frame;
    // a field of the new screen may have taken the focus, and the browser itself tells of the first screen
    if (isFirst || frame.contains(document.activeElement)) return;
    if (document.activeElement?.closest('[aria-modal=true]')) return;
    last.current?.focus({ preventScroll: true });
    if (!frame.contains(document.activeElement)) frame.focus({ preventScroll: true });
  }, [isFocused]);
  useEffect(() => followFocus(ref.current as unknown as HTMLElement | null), []);
  return (
    <View
      ref={ref}
      role="main"
      aria-label={title}
      tabIndex={-1}
      // a field would open the keyboard when the user comes back
      onFocus={({ target }: { target: unknown }) => {
        last.current = target instanceof HTMLElement && !target.matches('input, textarea') ? target : null;
      }}
      style={styles.frame}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, outlineWidth: 0 } });
