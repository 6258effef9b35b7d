import { entryAt } from '@/core/entries';
import { type Get, useTracked } from '@/core/react/tracked';
import { remembered } from '@/core/remembered';
import type { RootState } from './store';

/** Reads the component state: an entry by its name, or a part of it by a path. */
export type ReadEntry = (path: string | undefined) => unknown;

const outside: Get = () => {
  throw new Error('a selector picks fields of a slice, not the slice');
};
let get = outside;

// Stand-ins for the slices in every selector: they tell the tracker each field that is read. They are kept, because
// making them anew would take longer than the read.
const fieldsOf = remembered((slice) => {
  const pathOf = remembered((field) => `${slice}.${field}`, 100);
  return new Proxy({}, { get: (_, field: string) => get(pathOf(field)) });
}, 100);
const state = new Proxy({} as RootState, { get: (_, slice: string) => fieldsOf(slice) });
const entry: ReadEntry = (path) => entryAt(get, path);

export type Select<T> = (state: RootState, entry: ReadEntry) => T;

const tracked =
  <T>(select: Select<T>) =>
  (read: Get): T => {
    get = read;
    try {
      return select(state, entry);
    } finally {
      get = outside;
    }
  };

/**
 * A value from the store, which draws the component again when it changes; a change of anything else costs nothing.
 * `entry('name')` and `entry('name.field')` read the component state.
 */
export const useStore = <T>(select: Select<T>): T => useTracked(tracked(select));
