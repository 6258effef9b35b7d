import type { attribution as native } from './attribution';
import { record } from './recorded';

/** Nobody installs the app in a browser, so nothing is ever reported. */
export const attribution: typeof native = {
  start: (appToken, environment) => record('attribution', 'start', appToken, environment),
  current: async () => undefined,
  setPushToken: () => record('attribution', 'setPushToken'),
};
