import { type CSSProperties, useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { createPortal } from 'react-dom';
import { comesToFront } from '@/core/react/inFront';
import { WIDEST } from '@/core/react/useWidth';
import { followFocus } from './keptFocus';
import type { OverlayProps } from './Overlay';
import { focusScreen } from './ScreenFrame.web';

/** The open overlays; the last one is on top. */
let open: readonly HTMLElement[] = [];

/** Of all that is on the page, only the overlay on top can be used. */
function cover(overlays: readonly HTMLElement[]) {
  open = overlays;
  comesToFront();
  for (const part of document.body.children)
    if (part instanceof HTMLElement) part.inert = open.length > 0 && part !== open.at(-1);
}

/** Takes the place of the library's modal, which in a browser keeps the focus until it has disappeared. */
export function Overlay({ isOpen, onShow, onBack, accessibilityLabel, children }: OverlayProps) {
  const ref = useRef<HTMLDivElement>(null);
  const opener = useRef<Element>(null);
  useLayoutEffect(() => {
    if (!isOpen) return undefined;
    opener.current = document.activeElement;
    const overlay = ref.current;
    if (!overlay) return undefined;
    cover([...open, overlay]);
    // without a label it is called by its heading
    overlay.ariaLabel ??= overlay.querySelector('h1,h2,h3,h4,h5,h6')?.textContent ?? null;
    overlay.focus({ preventScroll: true });
    return () => cover(open.filter((other) => other !== overlay));
  }, [isOpen]);

  const shown = useEffectEvent(() => onShow?.());
  const keyUp = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape' && !ref.current?.inert) onBack();
  });
  const leave = useEffectEvent((event: NavigateEvent) => {
    // only the user's own steps count, not those that the app makes through the history
    if (event.navigationType !== 'traverse' || !event.userInitiated || !event.cancelable) return;
    if (ref.current?.inert) return;
    event.preventDefault();
    onBack();
  });
  useEffect(() => {
    // not every browser lets a page stop the user's step back
    const { navigation } = globalThis as Partial<typeof globalThis>;
    if (!isOpen || !navigation) return undefined;
    const goBack = (event: NavigateEvent) => leave(event);
    navigation.addEventListener('navigate', goBack);
    return () => navigation.removeEventListener('navigate', goBack);
  }, [isOpen]);
  useEffect(() => {
    if (!isOpen) return undefined;
    const overlay = ref.current;
    const press = (event: KeyboardEvent) => keyUp(event);
    document.addEventListener('keyup', press);
    shown();
    return () => {
      document.removeEventListener('keyup', press);
      // a field of the next page may have taken the focus already
      const focused = document.activeElement;
      if (focused !== document.body && !overlay?.contains(focused)) return;
      // if the page itself had the focus before, it cannot take it back: then nothing has it
      if (focused instanceof HTMLElement) focused.blur();
      if (opener.current instanceof HTMLElement) opener.current.focus({ preventScroll: true });
      // the overlay may have led to another screen
      focusScreen();
    };
  }, [isOpen]);

  useEffect(() => followFocus(ref.current), []);

  return createPortal(
    // biome-ignore lint/a11y/useKeyWithClickEvents: nothing happens on a click here
    <div
      ref={ref}
      role="dialog"
      aria-modal
      aria-label={accessibilityLabel}
      tabIndex={-1}
      // a press in here must not count as a press of the card that opened the overlay
      onClick={(event) => event.stopPropagation()}
      style={{ ...style, pointerEvents: isOpen ? 'auto' : 'none' }}
    >
      {children}
    </div>,
    document.body,
  );
}

const style: CSSProperties = {
  position: 'fixed',
  inset: 0,
  maxWidth: WIDEST,
  marginInline: 'auto',
  zIndex: 9999,
  display: 'flex',
  flexDirection: 'column',
  outline: 'none',
};
