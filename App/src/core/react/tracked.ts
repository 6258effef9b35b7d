import { createContext, useCallback, useContext, useState, useSyncExternalStore } from 'react';
import { equalShare, keysOf, readKeys, readPath } from '@/core/records';

export interface Readable {
  getState(): unknown;
  subscribe(changed: () => void): () => void;
}
export type Get = (path: string) => unknown;

const MAP = 'localState.componentState';

/** The part of the state that wakes a reader: an entry of the shared map or a field of it, else a field of a slice. */
interface Slot {
  keys: readonly string[];
  last: unknown;
  readers: Set<Reader>;
}
/** Slots under one root value: while that value stays the same, none of them has to be checked. */
interface Group {
  keys: readonly string[];
  last: unknown;
  slots: Map<string, Slot>;
}

export class Reader {
  reads = new Map<string, unknown>();
  value: unknown;
  compute: unknown;
  wake: (() => void) | undefined;
  readonly slots = new Set<Slot>();
}

/** One store listener for all readers; it wakes only those whose entries changed. */
export class LiveState {
  readonly store: Readable;
  readonly #groups = new Map<string, Group>();
  readonly #watching = new Set<Reader>();
  #stop: (() => void) | undefined;
  #rests = false;

  constructor(store: Readable) {
    this.store = store;
  }

  /**
   * While it rests, no reader is woken. Afterwards all are, because a component that has rendered meanwhile may have
   * missed a change.
   */
  rest(rests: boolean) {
    if (rests === this.#rests) return;
    this.#rests = rests;
    if (rests) return;
    this.#changed();
    for (const reader of [...this.#watching]) reader.wake?.();
  }

  #changed() {
    if (this.#rests) return;
    const state = this.store.getState();
    const woken = new Set<Reader>();
    for (const group of this.#groups.values()) {
      const root = readKeys(state, group.keys);
      if (root === group.last) continue;
      group.last = root;
      for (const [name, slot] of group.slots) {
        if (!slot.readers.size) {
          group.slots.delete(name);
          continue;
        }
        const now = readKeys(root, slot.keys);
        if (now === slot.last) continue;
        slot.last = now;
        for (const reader of slot.readers) woken.add(reader);
      }
    }
    for (const reader of woken) reader.wake?.();
  }

  run<T>(reader: Reader, compute: (get: Get) => T): T {
    const state = this.store.getState();
    if (reader.compute === compute && unchanged(reader.reads, state)) return reader.value as T;
    const reads = new Map<string, unknown>();
    const value = compute((path) => {
      const found = readPath(state, path);
      reads.set(path, found);
      return found;
    });
    reader.reads = reads;
    reader.compute = compute;
    reader.value = equalShare(reader.value, value);
    if (reader.wake) this.#register(reader);
    return reader.value as T;
  }

  watch(reader: Reader, wake: () => void) {
    if (!this.#watching.size) {
      // the values that were noted for earlier readers may be out of date
      this.#groups.clear();
      this.#stop = this.store.subscribe(() => this.#changed());
    }
    this.#watching.add(reader);
    reader.wake = wake;
    this.#register(reader);
    return () => {
      reader.wake = undefined;
      for (const slot of reader.slots) slot.readers.delete(reader);
      reader.slots.clear();
      this.#watching.delete(reader);
      if (!this.#watching.size) this.#stop?.();
    };
  }

  #register(reader: Reader) {
    const wanted = new Set([...reader.reads.keys()].map((path) => this.#slot(path)));
    for (const slot of reader.slots) if (!wanted.has(slot)) slot.readers.delete(reader);
    reader.slots.clear();
    for (const slot of wanted) {
      slot.readers.add(reader);
      reader.slots.add(slot);
    }
  }

  #slot(path: string): Slot {
    const depth = path.startsWith(`${MAP}.`) ? 2 : 1;
    const keys = keysOf(path);
    const rootKeys = keys.slice(0, depth);
    const slotKeys = keys.slice(depth, 2 * depth);
    const rootName = rootKeys.join('.');
    let group = this.#groups.get(rootName);
    if (!group) {
      group = { keys: rootKeys, last: readKeys(this.store.getState(), rootKeys), slots: new Map() };
      this.#groups.set(rootName, group);
    }
    const name = slotKeys.join('.');
    let slot = group.slots.get(name);
    if (!slot) {
      slot = { keys: slotKeys, last: readKeys(group.last, slotKeys), readers: new Set() };
      group.slots.set(name, slot);
    }
    return slot;
  }
}

function unchanged(reads: ReadonlyMap<string, unknown>, state: unknown) {
  for (const [path, value] of reads) if (readPath(state, path) !== value) return false;
  return true;
}

export const LiveContext = createContext(
  new LiveState({ getState: () => undefined, subscribe: () => () => {} }),
);

/** Reads the state through `get`; the component renders again only when something that it read changed. */
export function useTracked<T>(compute: (get: Get) => T): T {
  const live = useContext(LiveContext);
  const [reader] = useState(() => new Reader());
  const snapshot = () => live.run(reader, compute);
  return useSyncExternalStore(
    useCallback((wake: () => void) => live.watch(reader, wake), [live, reader]),
    snapshot,
    snapshot,
  );
}
