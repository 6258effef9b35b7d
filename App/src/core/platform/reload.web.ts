export const pageAddress = () => location.pathname + location.search;

/** The id that the navigation has given to the open entry of the browser's history. It outlives a reload. */
export const historyEntry = (): string | undefined => history.state?.id;

/**
 * The navigation knows the pages before by this id: without it, it forgets them, and begins anew with the next page. With
 * an `address`, the open entry forgets its own page, too.
 */
export const forgetPages = (address?: string) => history.replaceState(null, '', address);

export function beforeReload(work: () => void, undo: () => void) {
  addEventListener('pagehide', work);
  // a phone's browser may drop the page while the user is elsewhere, without another word, and load it again later
  document.addEventListener('visibilitychange', () =>
    document.visibilityState === 'hidden' ? work() : undo(),
  );
}
