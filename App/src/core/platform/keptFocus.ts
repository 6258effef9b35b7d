const BUTTON = 'button:not(:disabled), a[href], input, [tabindex="0"]';

/**
 * A browser takes the focus from a button that is disabled or replaced, and a screen reader then begins the page again.
 * Within `frame`, the button gets it back, or what has taken its place.
 */
export function followFocus(frame: HTMLElement | null): () => void {
  if (!frame) return () => {};
  let focused: Element | undefined;
  /** Where the focused element is: its ancestors, each with the place of the next one. */
  let places: readonly { parent: Element; index: number }[] = [];

  const restore = () => {
    if (!focused || document.activeElement !== document.body) return;
    if (focused.isConnected) return give(focused);
    const place = places.find(({ parent }) => parent.isConnected);
    const next = place?.parent.children[place.index];
    give(next?.matches(BUTTON) ? next : next?.querySelector(BUTTON));
  };
  const watcher = new MutationObserver(restore);
  const follow = ({ target }: FocusEvent) => {
    watcher.disconnect();
    if (!(target instanceof Element) || target === frame) return;
    focused = target;
    places = [];
    for (let at = target; at !== frame && at.parentElement; at = at.parentElement) {
      const parent = at.parentElement;
      places = [...places, { parent, index: [...parent.children].indexOf(at) }];
      watcher.observe(parent, { childList: true });
    }
    watcher.observe(target, { attributeFilter: ['disabled'] });
  };
  const leave = ({ target }: FocusEvent) =>
    // a button that is being removed is still there at this moment
    setTimeout(() => {
      const isLeft = target instanceof Element && target.isConnected && !target.matches(':disabled');
      if (isLeft && focused === target && document.activeElement !== target) watcher.disconnect();
    });
  frame.addEventListener('focusin', follow);
  frame.addEventListener('focusout', leave);
  return () => {
    watcher.disconnect();
    frame.removeEventListener('focusin', follow);
    frame.removeEventListener('focusout', leave);
  };
}

const give = (element: Element | null | undefined) =>
  element instanceof HTMLElement && element.focus({ preventScroll: true });
