import { newId } from './newId';

const KEY = 'device-id';

/** Stands beside the app's own storage, which is emptied at sign-out. */
export async function deviceId(): Promise<string> {
  let id = localStorage.getItem(KEY);
  if (!id) {
    id = newId();
    localStorage.setItem(KEY, id);
  }
  return id;
}
