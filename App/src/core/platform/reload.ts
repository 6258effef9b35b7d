import { AppState } from 'react-native';

/** The address of the page in a browser, by which the page is recognised after a reload. A phone has none. */
export const pageAddress = (): string | undefined => undefined;

/** The id of the open entry in a browser's history. A phone has none. */
export const historyEntry = (): string | undefined => undefined;

/** Makes the navigation forget which pages a browser's history holds. A phone has none. */
export const forgetPages = (_address?: string) => {};

/**
 * Calls back before a browser leaves the page, for example to load it again, and when the page goes on after all. A
 * phone may end the app in the same way while the user is elsewhere.
 */
export function beforeReload(work: () => void, undo: () => void): void {
  AppState.addEventListener('change', (state) => (state === 'active' ? undo() : work()));
}
