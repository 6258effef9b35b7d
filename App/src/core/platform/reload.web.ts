export const pageAddress = () => location.pathname + location.search;

export const beforeReload = (work: () => void) => addEventListener('pagehide', work);
