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

const SCROLLING = /^( |Arrow.*|Page.*|Home|End)$/;

/** With the focus on a mere frame, a browser would not scroll the content in which the user has clicked. */
const keys = {
  onKeyDown: ({ key, target, currentTarget }: { key: string; target: unknown; currentTarget: unknown }) => {
    if (target === currentTarget && SCROLLING.test(key)) (target as HTMLElement).blur();
  },
};

/**
 * Gives the focus to a new screen, and back to where it was when the user returns: else it would be nowhere, and a
 * screen reader silent.
 */
export function ScreenFrame({ title, children }: ScreenFrameProps) {
  const isFocused = useFocused();
  const ref = useRef<View>(null);
  const last = useRef<{ place: HTMLElement; focusVisible: boolean }>(null);
  useLayoutEffect(() => {
    const frame = ref.current as unknown as HTMLElement | null;
    if (!isFocused || !frame) return;
    const isFirst = !seen;
    seen = frame;
    // a field of the new screen may have taken the focus, and the browser itself tells of the first screen
    if (isFirst || frame.contains(document.activeElement)) return;
    if (document.activeElement?.closest('[aria-modal=true]')) return;
    // a browser takes typing on a page without fields, such as that of the PIN, for moving about by keyboard
    const focusVisible = document.activeElement?.matches(':focus-visible') === true;
    // whoever came there by a press sees no outline now either
    last.current?.place.focus({ preventScroll: true, focusVisible: last.current.focusVisible });
    if (!frame.contains(document.activeElement)) frame.focus({ preventScroll: true, focusVisible });
  }, [isFocused]);
  useEffect(() => followFocus(ref.current as unknown as HTMLElement | null), []);
  return (
    <View
      ref={ref}
      role="main"
      aria-label={title}
      tabIndex={-1}
      {...keys}
      onFocus={({ target, currentTarget }: Record<'target' | 'currentTarget', unknown>) => {
        const place = target as HTMLElement;
        // sheets report their focus here as well, but are gone when the user comes back
        if (place === currentTarget || !(currentTarget as HTMLElement).contains(place)) return;
        // a field would open the keyboard then
        const isField = place.matches('input, textarea');
        last.current = isField ? null : { place, focusVisible: place.matches(':focus-visible') };
      }}
      style={styles.frame}
    >
      {children}
    </View>
  );
}

// browsers draw their own style of outline whatever its width
const styles = StyleSheet.create({ frame: { flex: 1, outlineStyle: 'solid', outlineWidth: 0 } });
