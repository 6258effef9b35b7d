import { keysMayMiss } from '@/core/react/inFront';

/** Not a field, which would open the keyboard. */
const BUTTON = 'button:not(:disabled), a[href], [tabindex="0"]';

/** Milliseconds without a key before a button gets the focus: nobody must press one that they have not heard of yet. */
const QUIET = 500;

/**
 * A browser takes the focus from a button that is disabled or replaced, and a screen reader then begins the page again.
 * Within `frame`, the button gets it back, or what has taken its place.
 */
export function followFocus(frame: HTMLElement | null): () => void {
  if (!frame) return () => {};
  let focused: Element | undefined;
  /** Where the focused element is: its ancestors, each with the place of the next one. */
  let places: readonly { parent: Element; index: number }[] = [];
  let lastKey = Number.NEGATIVE_INFINITY;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const heir = () => {
    if (focused?.isConnected) return focused;
    const place = places.find(({ parent }) => parent.isConnected);
    const next = place?.parent.children[place.index];
    return next?.matches(BUTTON) ? next : next?.querySelector(BUTTON);
  };
  const give = () => {
    const next = document.activeElement === document.body && heir();
    if (!(next instanceof HTMLElement)) return;
    next.focus({ preventScroll: true });
    // one that is switched off does not take it
    if (document.activeElement === next) keysMayMiss();
  };
  // never at once: the page may have changed because the user has just left a field, which `leave` notes first
  const restore = () => {
    clearTimeout(timer);
    const wait = lastKey + QUIET - performance.now();
    timer = wait > 0 ? setTimeout(restore, wait) : setTimeout(give);
  };
  const watcher = new MutationObserver(restore);
  const forget = () => {
    watcher.disconnect();
    clearTimeout(timer);
    focused = undefined;
  };
  const follow = ({ target }: FocusEvent) => {
    forget();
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
      if (isLeft && focused === target && document.activeElement !== target) forget();
    });
  const noteKey = ({ repeat }: KeyboardEvent) => {
    lastKey = performance.now();
    if (repeat) keysMayMiss();
  };
  frame.addEventListener('focusin', follow);
  frame.addEventListener('focusout', leave);
  document.addEventListener('keydown', noteKey, true);
  return () => {
    forget();
    frame.removeEventListener('focusin', follow);
    frame.removeEventListener('focusout', leave);
    document.removeEventListener('keydown', noteKey, true);
  };
}
