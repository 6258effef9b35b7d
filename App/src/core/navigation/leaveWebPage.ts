import { Platform } from 'react-native';

/**
 * Opens a screen in place of a web page. A browser counts the steps that the user has made inside such a page until it
 * has gone back past them, so the page goes first, and by itself.
 */
export function leaveWebPage(leave: () => unknown, open: () => unknown): void {
  leave();
  if (Platform.OS === 'web') setTimeout(open);
  else open();
}
