const KEY = 'device-id';

/** Stands beside the app's own storage, which is emptied at sign-out. */
export async function deviceId(): Promise<string> {
  let id = localStorage.getItem(KEY);
  if (!id) {
    id = Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) =>
      byte.toString(16).padStart(2, '0'),
    ).join('');
    localStorage.setItem(KEY, id);
  }
  return id;
}
