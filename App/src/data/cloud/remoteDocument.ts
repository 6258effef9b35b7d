import { waitAfter } from '@/core/async';
import { whileInForeground } from '@/core/react/focus';
import { poll } from '@/core/react/poll';
import { equalShare } from '@/core/records';
import { readDocument } from './documentStore';

export interface RemoteDocument<T> {
  /** Nothing when there is no such document. Fails when the store refuses it or cannot be reached. */
  read(): Promise<T | undefined>;
  /** Reports the document now and whenever it changes, until the returned function is called. */
  watch(changed: (value: T | undefined) => void): () => void;
}

/** A document of the cloud store, from which the backend steers the running app. */
export function remoteDocument<T>(collection: string, id: string): RemoteDocument<T> {
  const read = () => readDocument(collection, id) as Promise<T | undefined>;

  const watch = (changed: (value: T | undefined) => void) => {
    let known: { value: T | undefined } | undefined;
    const look = async (stopped: AbortSignal) => {
      const value = equalShare(known?.value, await read());
      if (stopped.aborted || (known && known.value === value)) return;
      known = { value };
      changed(value);
    };
    // the store charges for each read, so nobody reads for a user who does not look
    return whileInForeground(() => poll(look, 60_000, waitAfter));
  };

  return { read, watch };
}
