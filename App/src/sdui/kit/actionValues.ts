import { entryAt } from '@/core/entries';
import { resolveExpression } from '@/core/expressions/tokens';
import { textOf } from '@/core/expressions/values';
import type { Get } from '@/core/react/tracked';
import { isRecord, mapRecord, readKeys, readPath } from '@/core/records';
import { overlay } from '@/data/store/componentState';
import { store } from '@/data/store/store';

/** Reads the newest state, by any path. Components read through the `get` of `useTracked`. */
export const currentState: Get = (path) => readPath(store.getState(), path);

/**
 * Returns a function that reads the state as it is now, whatever is written later: an action goes on with what the user
 * saw.
 */
export function snapshot(): Get {
  const state = store.getState();
  return (path) => readPath(state, path);
}

/**
 * The value that a layout takes from the component state: an entry, of a text input only its text, the value of an
 * expression ("price_main_exp"), or the field of one entry that another entry names.
 */
export function stateRef(source: unknown, get: Get): unknown {
  if (isRecord(source)) {
    const field = entryAt(get, source.mapperKey);
    return readKeys(entryAt(get, source.stateKey), [textOf(field)]);
  }
  const key = textOf(source);
  const entry = entryAt(get, key);
  if (isRecord(entry)) return key.includes('textInput') ? entry.value : entry;
  return key.endsWith('_exp') ? resolveExpression(key, get) : entry;
}

/** The value for each name, from a record with a source for each name. */
export const stateRefs = (sources: unknown, get: Get) =>
  mapRecord(sources, (source) => stateRef(source, get));

/** The entry at each path, from a record with a path for each name. */
export const entriesAt = (paths: unknown, get: Get) => mapRecord(paths, (path) => entryAt(get, path));

/** A text with "_main" in it is the name of an entry and stands for that; everything else stands for itself. */
export const orEntry = (value: unknown, get: Get) =>
  typeof value === 'string' && value.includes('_main') ? entryAt(get, value) : value;

/** New entries of the component state. A record is laid over the entry that is there. */
export const newEntries = (values: unknown, get: Get) =>
  mapRecord(values, (value, key) =>
    isRecord(value)
      ? overlay(
          entryAt(get, key),
          mapRecord(value, (part) => orEntry(part, get)),
        )
      : orEntry(value, get),
  );

export const isPress = (value: unknown) => isRecord(value) && 'nativeEvent' in value;

/** What a widget reports. The event of a press says nothing, and must not get into the state. */
export const reportedValue = (value: unknown) => (isPress(value) ? undefined : value);
