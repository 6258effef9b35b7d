/** Where a browser is. It loads that again by its address, and knows nothing else of what was there. */
export const pageAddress = (): string | undefined => undefined;

/** Calls back before the page goes, which may be loaded again. A phone has no such pages. */
export const beforeReload = (_work: () => void) => {};
