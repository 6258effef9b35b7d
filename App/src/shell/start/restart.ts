import { reloadAppAsync } from 'expo';
import { Storage } from '@/core/storage/storage';

const KEY = 'isRestarted';

/** Restarts the app at the home: the page where the user was, or where a link has led them, may fail again. */
export function restart() {
  globalThis.history?.replaceState(null, '', '/');
  Storage.setItem(KEY, true);
  return reloadAppAsync();
}

let isAfterRestart = false;

/** Reads once what `restart` has stored. It comes first, because the end of a session clears the storage. */
export function noteRestart() {
  isAfterRestart = Storage.getItem<boolean>(KEY) === true;
  Storage.removeItem(KEY);
}

/** Whether this start is a restart: the phone still names the link that had opened the app before. */
export const isRestarted = () => isAfterRestart;
