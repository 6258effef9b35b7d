import { calculatedENV } from '@/core/config/settings';
import { poll } from '@/core/react/poll';
import { equalShare } from '@/core/records';
import { handleError } from '@/core/telemetry/errors';
import { fetchWithTimeout, uncached } from '@/data/session/fetchWithTimeout';

export interface RemoteDocument<T> {
  /** Nothing when there is no such document. Fails when the store cannot be reached. */
  read(): Promise<T | undefined>;
  /** Reports the document now and whenever it changes, until the returned function is called. */
  watch(changed: (value: T | undefined) => void): () => void;
}

/**
 * A document of the cloud store, from which the backend steers the running app. Until the store's own client stands
 * behind it, documents are read from the backend's address, and watched by reading them again.
 */
export function remoteDocument<T>(collection: string, id: string): RemoteDocument<T> {
  const read = async () => {
    const path = [collection, id].map(encodeURIComponent).join('/');
    const address = `${calculatedENV('SUPERAPP_BASE_URL')}/documents/${path}`;
    const response = await fetchWithTimeout(uncached(address));
    if (!response.ok) throw new Error(`document ${path}: status ${response.status}`);
    return ((await response.json()) ?? undefined) as T | undefined;
  };

  const watch = (changed: (value: T | undefined) => void) => {
    let known: { value: T | undefined } | undefined;
    let failing = false;
    return poll(async (stopped) => {
      try {
        const value = equalShare(known?.value, await read());
        failing = false;
        if (stopped.aborted || (known && known.value === value)) return;
        known = { value };
        changed(value);
      } catch (error) {
        // of several failures in a row only the first is reported: the device may be offline
        if (!failing) handleError(error);
        failing = true;
      }
    }, 10_000);
  };

  return { read, watch };
}
