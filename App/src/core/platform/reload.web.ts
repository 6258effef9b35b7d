export const pageAddress = () => location.pathname + location.search;

/** The id that the navigation has given to the open entry of the browser's history. It outlives a reload. */
export const historyEntry = (): string | undefined => history.state?.id;

export const beforeReload = (work: () => void) => addEventListener('pagehide', work);
