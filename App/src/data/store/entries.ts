import { type AnyRecord, mapRecord, writePath } from '@/core/records';
import { append, overlay } from './componentState';
import { put } from './put';
import { store } from './store';

// Several writers share the map of entries, some of them after a wait: each changes its own entries of the newest map.

/** The component state as it is now. Components follow it through `useStore`. */
export const entries = (): Readonly<AnyRecord> => store.getState().localState.componentState;

const write = (componentState: AnyRecord) => put('localState', { componentState });

/** An entry that is emptied stays there as null, because conditions tell it from one that was never written. */
export const setEntries = (changed: AnyRecord) =>
  write({ ...entries(), ...mapRecord(changed, (value) => value ?? null) });

/** Writes a part of an entry, which the path leads to: "form.nominees". */
export const setEntryAt = (path: string, value: unknown) => write(writePath(entries(), path, value));

/** Lays fields over the record in an entry. */
export const mergeEntry = (key: string, fields: AnyRecord) =>
  setEntries({ [key]: overlay(entries()[key], fields) });

/**
 * Adds to an entry: lists join, and a record takes over the fields of each record in the value. With `unique` false
 * a list may come to hold the same value twice.
 */
export const appendEntry = (key: string, value: unknown, unique?: boolean) =>
  setEntries({ [key]: append(entries()[key], value, unique) });

export function removeEntries(keys: readonly string[]) {
  const gone = new Set(keys);
  const held = Object.entries(entries());
  const left = held.filter(([key]) => !gone.has(key));
  if (left.length < held.length) write(Object.fromEntries(left));
}
