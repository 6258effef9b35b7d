import { reloadAppAsync } from 'expo';
import { Storage } from '@/core/storage/storage';

const KEY = 'isRestarted';

/** Restarts the app at the home: the page where the user was, or where a link has led them, may fail again. */
export function restart() {
  globalThis.history?.replaceState(null, '', '/');
  Storage.setItem(KEY, true);
  return reloadAppAsync();
}

/** True once after a restart: the phone still names the link that had opened the app before. */
export function isRestarted(): boolean {
  const isFirstLook = Storage.getItem<boolean>(KEY) === true;
  Storage.removeItem(KEY);
  return isFirstLook;
}
