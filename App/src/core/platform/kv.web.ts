const PREFIX = 'kv.';

/** The choice of a backend holds for the whole browser. */
const placeOf = (key: string) => (key.startsWith('currentSelectedENV') ? localStorage : sessionStorage);

/**
 * All other values end with the browser's tab, as the tokens do: neither the next user of the browser nor another tab
 * finds them.
 */
export const kv = {
  getString: (key: string) => placeOf(key).getItem(PREFIX + key) ?? undefined,
  set: (key: string, text: string) => placeOf(key).setItem(PREFIX + key, text),
  remove: (key: string) => placeOf(key).removeItem(PREFIX + key),
  clearAll() {
    for (const key of Object.keys(sessionStorage)) if (key.startsWith(PREFIX)) sessionStorage.removeItem(key);
  },
};
